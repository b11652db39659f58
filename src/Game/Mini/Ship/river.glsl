uniform float _Pixel = 0.0022;
uniform vec4 _Far = vec4(0.66, 0.93, 0.90, 1);
uniform vec4 _Near = vec4(0.22, 0.69, 0.86, 1);

// Soft edges are a pixel wide, near and far. Water is lighter the farther away it is: points are near enough to each other to tell it for all pixels between them.
vec3 place(vec3 world, vec3 normal)
{
    float depth = (toClip * vec4(world, 1)).w;
    if (uv.x > 0.5)
        colour = mix(_Near, _Far, smoothstep(8.0, 75.0, depth));
    return world + normal * depth * _Pixel;
}

vec4 paint(vec2 uv, vec4 tint) { return tint; }
