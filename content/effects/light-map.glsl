// In the light of two lamps: darker where something stands between it and one of them, darkest where neither shines.
uniform sampler2D _ShadowMap0; uniform mat4 _ShadowMatrix0; uniform vec4 _LightPosition0; uniform vec4 _LightDirection0; uniform float _Near0; uniform float _Far0;
uniform sampler2D _ShadowMap1; uniform mat4 _ShadowMatrix1; uniform vec4 _LightPosition1; uniform vec4 _LightDirection1; uniform float _Near1; uniform float _Far1;
uniform float _MinBias; uniform float _MaxBias; uniform float _Shadow = 0.45;

float lit(vec4 seen, vec2 way, vec3 position, vec3 direction, float near, float far)
{
    vec2 place = seen.xy / seen.w;
    float bias = mix(_MaxBias, _MinBias, abs(dot(normalize(facing), direction)));
    float end = near + (way.r + way.g / 255) * (far - near) + bias;
    return place != clamp(place, 0, 1) || dot(world - position, direction) < end ? 1.0 : 0.0;
}

vec4 paint(vec2 uv, vec4 tint)
{
    vec4 seen0 = _ShadowMatrix0 * vec4(world, 1), seen1 = _ShadowMatrix1 * vec4(world, 1);
    float light = lit(seen0, texture(_ShadowMap0, seen0.xy / seen0.w).rg, _LightPosition0.xyz, _LightDirection0.xyz, _Near0, _Far0)
        + lit(seen1, texture(_ShadowMap1, seen1.xy / seen1.w).rg, _LightPosition1.xyz, _LightDirection1.xyz, _Near1, _Far1);
    return texture(_MainTex, uv) * tint * vec4(vec3(mix(_Shadow, 1, light / 2)), 1);
}
