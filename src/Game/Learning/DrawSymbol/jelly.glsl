// Jelly in the light of the upper left. The picture holds how far the strokes are, up to 112 pixels of a window 1920 wide.
uniform vec4 _Top = vec4(1, 0.56, 0.64, 1);
uniform vec4 _Main = vec4(0.97, 0.27, 0.42, 1);
uniform vec4 _Dark = vec4(0.79, 0.15, 0.32, 1);
uniform vec4 _Light = vec4(1, 0.76, 0.8, 1);
uniform sampler2D _Marks;
// A gleam runs through the letter as this goes from 0 to 1.
uniform float _Gleam = 0;
const float reach = 112.0, grain = 4.0;

float far(vec2 uv, vec2 shift) { return texture(_MainTex, uv + shift / (grain * vec2(textureSize(_MainTex, 0)))).r * reach; }

// As wide as a stroke of this width, with smooth edges on the screen.
float stroke(float from, float width)
{
    float blur = reach * 0.5 * fwidth(from / reach) + 0.4;
    return clamp((width / 2.0 - from) / blur * 0.5 + 0.5, 0.0, 1.0);
}

// Two in a tile, upright and fixed to the letter. Those too near to the edge are left out, so that none is cut.
vec4 mark(vec2 place)
{
    const vec2 tile = vec2(84.0, 93.333), high = vec2(22.0, 71.333), low = vec2(62.0, 22.0);
    vec2 corner = floor(place / tile) * tile, inside = place - corner;
    vec2 centre = corner + (distance(inside, high) < distance(inside, low) ? high : low);
    float room = far(centre / (grain * vec2(textureSize(_MainTex, 0))), vec2(0));
    return texture(_Marks, inside / tile) * step(room, 34.0);
}

vec4 paint(vec2 uv, vec4 tint)
{
    float middle = far(uv, vec2(0)), whole = stroke(middle, 138.0);
    if (whole == 0.0)
        return vec4(0);
    vec2 place = uv * vec2(textureSize(_MainTex, 0)) * grain;
    vec3 body = mix(_Main.rgb, _Top.rgb, smoothstep(0.1, 0.9, uv.y));
    body = mix(body, _Light.rgb, 0.5 * (1.0 - smoothstep(6.0, 36.0, far(uv, vec2(-17, 19)))));
    vec4 marks = mark(place);
    body = body * (1.0 - marks.a) + marks.rgb;
    vec3 colour = mix(_Dark.rgb, body, stroke(far(uv, vec2(3, -5)), 122.0));

    // Where the jelly bends toward the light it is wet.
    float slope = far(uv, vec2(-2.8, 7.5)) - far(uv, vec2(2.8, -7.5));
    float gloss = stroke(abs(middle - 42.0), 16.0) * smoothstep(2.5, 5.0, slope);
    float gleam = 1.0 - smoothstep(0.0, 0.1, abs(uv.x * 0.75 + (1.0 - uv.y) * 0.25 - (_Gleam * 1.2 - 0.1)));
    return vec4(mix(colour, vec3(1), max(0.9 * gloss, 0.6 * gleam)), 1) * whole * tint;
}
