in vec4 vColor;  // alpha: size of the printed dots

uniform float dotsPerPixel;

out vec4 result;

void main()
{
    vec2 cell = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    float isDot = step(length(fract(cell) - 0.5), vColor.a);
    result = vec4(mix(vColor.rgb, vColor.rgb * vec3(0.90, 0.84, 0.93), isDot), 1.0);
}
