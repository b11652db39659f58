// The picture's outline in one colour, without its soft shadow.
vec4 paint(vec2 uv, vec4 tint) { return tint * smoothstep(0.4, 0.9, texture(_MainTex, uv).a); }
