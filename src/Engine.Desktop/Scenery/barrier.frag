in vec2 vPlace;
in vec3 vPoint;
in float vFog;

uniform float height;
uniform float time;
uniform float strength;
uniform float closestDistance;
uniform vec3 visitor;
uniform vec3 fogColor;

const vec3 bright = vec3(1.0, 0.93, 0.96);
const vec3 pink = vec3(0.98, 0.27, 0.46);
const float nearDistance = 2.6;

out vec4 result;

void main()
{
    // Dots on a slanted grid that runs upwards, smaller towards the top.
    vec2 cell = vec2(vPlace.x + vPlace.y, vPlace.x - vPlace.y) * 4.2 + vec2(-0.5, 0.5) * time;
    float up = vPlace.y / height;
    float nearness = closestDistance > nearDistance ? 0.0 : clamp(1.0 - length(vPoint - visitor) / nearDistance, 0.0, 1.0);
    float size = (0.62 - 0.50 * up + 0.08 * sin(vPlace.y * 7.0 - time * 5.0) + 0.45 * nearness) * strength;
    float fromMiddle = length(fract(cell) - 0.5);
    if (fromMiddle > size) discard;
    vec3 color = mix(bright, pink, smoothstep(0.0, 0.22, fromMiddle + up * 0.25 - 0.06 - 0.2 * nearness));
    result = vec4(mix(color, fogColor, vFog), 1.0);
}
