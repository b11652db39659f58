// One stamp of a tool. It leaves paint only where the drawing has the region in which the stroke began.
uniform sampler2D _ColorMap;
uniform sampler2D _Grain;
uniform sampler2D _PatternTex;
uniform float _ClipPos;
// How much grain stays white, how soft the edge is, whether it is paint and no picture, the pattern's size in pixels.
uniform vec4 _Look;

vec4 paint(vec2 uv, vec4 tint)
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    if (abs(texelFetch(_ColorMap, at, 0).r - _ClipPos) > 0.004)
        return vec4(0);
    vec4 stamp = texture(_MainTex, uv);
    if (_Look.z == 0)
        return stamp * tint;
    float grain = texelFetch(_Grain, at & 255, 0).r, white = grain * grain * _Look.x;
    float cover = smoothstep(white, white + _Look.y, stamp.a) * tint.a;
    if (_Look.w > 0)
        return vec4(texture(_PatternTex, gl_FragCoord.xy / _Look.w).rgb, 1) * cover;
    // Pressed more or less, as hands do.
    float press = texture(_Grain, gl_FragCoord.xy / 1500).r;
    return vec4(tint.rgb / max(tint.a, 0.01) * (1.03 - press * 0.16 * min(1, _Look.x)), 1) * cover;
}
