// The outline of a picture that lies flat on a floor, in one colour. It is far less high than the picture, so each pixel shows the mean of what it covers.
const int Rows = 8;
vec4 paint(vec2 uv, vec4 tint)
{
    vec2 up = dFdy(uv);
    float share = 0.0;
    for (int i = 0; i < Rows; i++)
        share += smoothstep(0.4, 0.9, texture(_MainTex, uv + up * ((i + 0.5) / Rows - 0.5)).a);
    return tint * share / Rows;
}
