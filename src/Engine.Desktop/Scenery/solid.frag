in vec3 vColor;

out vec4 result;

#ifdef FADING
uniform float presence;  // 1 is solid, 0 gone: printed dots that shrink
uniform float dotsPerPixel;
#endif

void main()
{
#ifdef FADING
    vec2 cell = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    if (length(fract(cell) - 0.5) > presence * 0.8) discard;
#endif
    result = vec4(vColor, 1.0);
}
