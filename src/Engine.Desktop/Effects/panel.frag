uniform float height; // of the picture in pixels
uniform vec3 centre;  // in pixels, and the variant

out vec4 color;

float chance(float ray, float factor) { return fract(sin(floor(ray) * factor) * 43.7); }

void main()
{
    vec2 place = (gl_FragCoord.xy - centre.xy) / height;
    float distance = length(place);
    float angle = atan(place.y, place.x) * 7.0 + centre.z * 0.9;
    float width = 0.10 + 0.22 * chance(angle, 12.9) + distance * 0.06;
    float start = 0.20 + 0.25 * chance(angle, 78.2);
    float ray = step(abs(fract(angle) - 0.5), width) * step(start, distance);

    vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) / height * 46.0;
    float dots = step(length(fract(grid) - 0.5), 0.02 + distance * 0.75);
    vec3 paper = mix(vec3(1.0, 0.80, 0.20), vec3(0.98, 0.40, 0.24), dots);
    color = vec4(mix(paper, vec3(0.09, 0.05, 0.14), ray), 1.0);
}
