in vec4 vTone; // the last value is the share that the dots leave

uniform float dotsPerPixel;

out vec4 color;

#ifdef DOTS
// Fading in this style: printed dots that shrink, never a veil.
float dots(float share)
{
    vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    float radius = share * 0.80;
    return smoothstep(radius, radius - 0.09, length(fract(grid) - 0.5));
}
#endif

void main()
{
#ifdef DOTS
    color = vec4(vTone.rgb, dots(vTone.a));
#else
    color = vec4(vTone.rgb, 1.0);
#endif
}
