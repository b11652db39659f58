// A white shape made of patterned cloth. Its shades stay.
uniform sampler2D _PatternTex;
// How often the pattern fits into the shape.
uniform vec4 _Repeats;

vec4 paint(vec2 uv, vec4 tint)
{
    vec2 at = place2 * _Repeats.xy, step = vec2(dFdx(at.x), dFdy(at.y)) / 4;
    // Patterns are drawn for the paper, and are much smaller here.
    vec4 sum = vec4(0);
    for (int i = 0; i < 16; i++)
        sum += texture(_PatternTex, at + step * vec2(i % 4 - 1.5, i / 4 - 1.5));
    return sum / 16 * texture(_MainTex, uv) * tint;
}
