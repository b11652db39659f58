// How far the light of a lamp goes, from 0 at its near end to 1 at its far one, in two bytes.
uniform vec4 _LightPosition; uniform vec4 _LightDirection; uniform float _Near; uniform float _Far;
vec4 paint(vec2 uv, vec4 tint)
{
    if (texture(_MainTex, uv).a * tint.a < 0.5)
        discard;
    float way = (dot(world - _LightPosition.xyz, _LightDirection.xyz) - _Near) / (_Far - _Near) * 255;
    return vec4(floor(way) / 255, fract(way), 0, 1);
}
