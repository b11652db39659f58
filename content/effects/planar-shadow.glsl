// A picture that lies on the floor as its own shadow: dark, flat, and drawn a little to the side by the light.
uniform float _PlaneHeight = 0.0;
uniform vec4 _Dark = vec4(0.22, 0.16, 0.42, 0.2);
uniform vec4 _Fall = vec4(0.08, 0.13, 0, 0);

vec3 place(vec3 world, vec3 normal)
{
    float high = world.y - _PlaneHeight;
    return vec3(world.x + high * _Fall.x, _PlaneHeight + high * _Fall.y, world.z);
}

vec4 paint(vec2 uv, vec4 tint) { return vec4(_Dark.rgb, 1) * _Dark.a * tint.a * smoothstep(0.3, 0.9, texture(_MainTex, uv).a); }
