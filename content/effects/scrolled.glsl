// A picture that begins somewhere else and goes on from its other side.
uniform vec4 _UVOffset = vec4(0);
uniform sampler2D _Repeated;

vec4 paint(vec2 uv, vec4 tint) { return texture(_Repeated, place2 + _UVOffset.xy) * tint; }
