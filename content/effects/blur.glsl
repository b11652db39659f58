// Soft in one direction.
uniform vec4 _Step;
vec4 paint(vec2 uv, vec4 tint)
{
    return texture(_MainTex, uv) * 0.4 + (texture(_MainTex, uv - _Step.xy) + texture(_MainTex, uv + _Step.xy)) * 0.2
        + (texture(_MainTex, uv - 2 * _Step.xy) + texture(_MainTex, uv + 2 * _Step.xy)) * 0.1;
}
