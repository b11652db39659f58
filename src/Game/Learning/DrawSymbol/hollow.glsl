// A letter that is still to be filled. The picture holds how far the strokes are, up to 112 pixels of a window 1920 wide.
uniform vec4 _Main = vec4(1, 0.9, 0.8, 1);
uniform vec4 _Dark = vec4(0.9, 0.7, 0.5, 1);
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
    float whole = stroke(far(uv, vec2(0)), 146.0), ground = stroke(far(uv, vec2(-3, 7)), 133.0);
    return vec4(mix(_Dark.rgb, _Main.rgb, ground), 1) * whole * tint;
}
