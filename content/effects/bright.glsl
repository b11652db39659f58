// What is left of the brightest places.
uniform float _Intensity; uniform float _Threshold;
vec4 paint(vec2 uv, vec4 tint) { return vec4(max(texture(_MainTex, uv).rgb - _Threshold, 0) * _Intensity, 1); }
