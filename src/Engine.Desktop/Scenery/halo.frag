in vec3 vColor;
in vec2 vPlace;

uniform float dotsPerPixel;

out vec4 result;

void main()
{
    // Dots that shrink towards the rim.
    vec2 cell = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    if (length(fract(cell) - 0.5) > 0.62 * (1.0 - length(vPlace))) discard;
    result = vec4(vColor, 1.0);
}
