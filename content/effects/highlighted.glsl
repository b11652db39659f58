// In the light of what may be chosen: its colours shine, together with the light around it. _Glow goes from 0 to 1.
uniform float _Glow = 1;
vec4 paint(vec2 uv, vec4 tint)
{
    vec4 it = texture(_MainTex, uv) * tint;
    return vec4(min(it.rgb * (1 + 0.2 * _Glow), it.a), it.a);
}
