// The white edge of a letter, and its shade below. The picture holds how far the strokes are, up to 112 pixels of a window 1920 wide.
uniform vec4 _Shade = vec4(0.85, 0.6, 0.32, 0.55);
const float reach = 112.0, grain = 4.0;

float far(vec2 uv, vec2 shift) { return texture(_MainTex, uv + shift / (grain * vec2(textureSize(_MainTex, 0)))).r * reach; }

// As wide as a stroke of this width, with smooth edges on the screen.
float stroke(float from, float width)
{
    float blur = reach * 0.5 * fwidth(from / reach) + 0.4;
    return clamp((width / 2.0 - from) / blur * 0.5 + 0.5, 0.0, 1.0);
}

vec4 paint(vec2 uv, vec4 tint)
{
    float shade = stroke(far(uv, vec2(0, 10)), 184.0) * _Shade.a, edge = stroke(far(uv, vec2(0)), 184.0);
    return mix(vec4(_Shade.rgb * shade, shade), vec4(1), edge) * tint;
}
