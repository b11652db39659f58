// The white edge of what can be touched, and a soft light beyond it. uv.y goes from the thing outwards, and with it the tint fades.
uniform float _Edge = 0.32;

vec4 paint(vec2 uv, vec4 tint)
{
    float soft = fwidth(uv.y);
    return tint * mix(1.0 / (1.0 - min(uv.y, 0.9)), 0.7, smoothstep(_Edge - soft, _Edge + soft, uv.y));
}
