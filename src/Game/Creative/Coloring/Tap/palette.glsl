// Each pixel holds the number of an area. 64 places behind an area's colour stands where it began to spread, and how far it has come.
uniform sampler2D _Palette;

vec4 paint(vec2 uv, vec4 tint)
{
    int area = int(texture(_MainTex, uv).r * 255 + 0.5);
    vec3 spread = texelFetch(_Palette, ivec2(64 + area, 0), 0).xyz;
    // Pictures are 4 to 3, so their diagonal is 1.
    float away = length((place2 - spread.xy) * vec2(0.8, 0.6));
    return texelFetch(_Palette, ivec2(area, 0), 0) * tint * clamp((spread.z * 1.02 - away) * 60, 0, 1);
}
