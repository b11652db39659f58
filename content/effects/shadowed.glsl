// Darker where something stands between it and the lamp.
uniform sampler2D _ShadowMap; uniform mat4 _ShadowMatrix; uniform vec4 _LightPosition; uniform vec4 _LightDirection;
uniform float _Near; uniform float _Far; uniform float _Shadow = 0.6; uniform float _Bias = 0.1;
vec4 paint(vec2 uv, vec4 tint)
{
    vec4 seen = _ShadowMatrix * vec4(world, 1);
    vec2 place = seen.xy / seen.w;
    vec2 way = texture(_ShadowMap, place).rg;
    float lit = _Near + (way.r + way.g / 255) * (_Far - _Near) + _Bias;
    bool isLit = _Far <= _Near || place != clamp(place, 0, 1) || dot(world - _LightPosition.xyz, _LightDirection.xyz) < lit;
    return texture(_MainTex, uv) * tint * vec4(vec3(isLit ? 1 : _Shadow), 1);
}
