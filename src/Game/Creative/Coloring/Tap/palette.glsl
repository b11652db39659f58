// Each pixel holds the number of a colour.
uniform sampler2D _Palette;

vec4 paint(vec2 uv, vec4 tint) { return texelFetch(_Palette, ivec2(int(texture(_MainTex, uv).r * 255 + 0.5), 0), 0) * tint; }
