// The glow on top of the picture.
uniform sampler2D _BlurTex; uniform float _OriginIntensity;
vec4 paint(vec2 uv, vec4 tint)
{
    vec4 origin = texture(_MainTex, uv);
    return vec4(origin.rgb * _OriginIntensity + texture(_BlurTex, uv).rgb, origin.a);
}
