in vec3 vColor;

out vec4 result;

#ifdef FADING
uniform float presence;  // 1 is solid, 0 gone: printed dots that shrink
uniform float dotsPerPixel;
#endif

#ifdef HANGING
in vec3 vPlace;

uniform vec3 eye;
uniform vec3 toHero;
uniform float dotsPerPixel;

// Thin round the line of sight, which lies in a wide funnel: what hangs right before the eye would fill the picture.
float presence()
{
    vec3 way = vPlace - eye;
    float along = clamp(dot(way, toHero) / dot(toHero, toHero), 0.0, 1.0);
    float aside = length(way - toHero * along) / mix(2.0, 1.0, along);
    return mix(0.35, 1.3, smoothstep(0.8, 1.3, aside));
}
#endif

void main()
{
#ifdef HANGING
    float presence = presence();
#endif
#if defined(FADING) || defined(HANGING)
    vec2 cell = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    if (length(fract(cell) - 0.5) > presence * 0.8) discard;
#endif
    result = vec4(vColor, 1.0);
}
