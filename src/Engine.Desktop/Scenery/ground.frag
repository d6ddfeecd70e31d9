in vec2 vPlace;
in vec2 vMask;
in float vFog;

uniform sampler2D ground;  // alpha: how deep in the shadow of standing things
uniform sampler2D mask;
uniform vec3 shade;
uniform vec3 fogColor;
uniform vec3 tint;

out vec4 result;

float sharp(float shadow)
{
    return clamp(shadow * 3.333 - 1.167, 0.0, 1.0);
}

#ifdef OPEN
in vec2 vBorders;

uniform sampler2D borders;  // how deep in the shadow of each border, and in all four for what never vanishes
uniform vec4 presence;      // of the borders

float remaining(float standing)
{
    // A little wider than the shadows are: their edges stay as sharp as the ground's own picture has them.
    vec4 left = min(presence, clamp(texture(borders, vBorders) * 5.0 - 1.0, 0.0, 1.0));
    return min(standing, max(max(left.r, left.g), max(left.b, left.a)));
}
#endif

void main()
{
    // A little finer than the card would choose: painted lines stay crisp.
    vec4 paint = texture(ground, vPlace, -0.7);
    float standing = sharp(paint.a);
#ifdef OPEN
    standing = remaining(standing);
#endif
    float moving = sharp(texture(mask, vMask).r);

    // The stronger shadow counts, or a fighter in the shade would darken twice. A trace of him stays.
    vec3 color = paint.rgb * mix(vec3(1.0), shade, max(standing, moving)) * (1.0 - 0.2 * standing * moving);
    result = vec4(tint * mix(color, fogColor, vFog), 1.0);
}
