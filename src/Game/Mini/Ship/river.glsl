uniform float _Pixel = 0.0022;
uniform vec4 _Far = vec4(0.66, 0.93, 0.90, 1);
uniform vec4 _Near = vec4(0.22, 0.69, 0.86, 1);

// Soft edges are a pixel wide, near and far.
vec3 place(vec3 world, vec3 normal) { return world + normal * (toClip * vec4(world, 1)).w * _Pixel; }

// Water is lighter the farther away it is.
vec4 paint(vec2 uv, vec4 tint) { return uv.x < 0.5 ? tint : mix(_Near, _Far, smoothstep(8.0, 75.0, 1.0 / gl_FragCoord.w)); }
