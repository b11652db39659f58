// Just arrived: _Amount of white light lies over the drawing.
uniform float _Amount = 0.0;
vec4 paint(vec2 uv, vec4 tint)
{
    vec4 it = texture(_MainTex, uv) * tint;
    return vec4(mix(it.rgb, vec3(it.a), _Amount), it.a);
}
