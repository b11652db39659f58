// What a figure will be, in the colours of the night.
vec4 paint(vec2 uv, vec4 tint)
{
    vec4 drawn = texture(_MainTex, uv);
    float light = dot(drawn.rgb, vec3(0.3, 0.6, 0.1)) / max(drawn.a, 0.001);
    return vec4(mix(vec3(0.12, 0.16, 0.47), vec3(0.9, 0.94, 1.0), light) * drawn.a, drawn.a) * tint;
}
