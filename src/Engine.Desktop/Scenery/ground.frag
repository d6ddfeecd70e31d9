in vec2 vPlace;
in vec2 vMask;
in float vFog;

uniform sampler2D ground;  // alpha: how deep in the shadow of standing things
uniform sampler2D mask;
uniform vec3 shade;
uniform vec3 fogColour;

out vec4 result;

void main()
{
    vec4 paint = texture(ground, vPlace, -0.7);
    float standing = smoothstep(0.35, 0.65, paint.a);
    float moving = smoothstep(0.35, 0.65, texture(mask, vMask).r);

    // The stronger shadow counts, or a fighter in the shade would darken twice. A trace of him stays.
    vec3 colour = paint.rgb * mix(vec3(1.0), shade, max(standing, moving)) * (1.0 - 0.2 * standing * moving);
    result = vec4(mix(colour, fogColour, vFog), 1.0);
}
