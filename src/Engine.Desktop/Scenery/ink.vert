layout(location = 0) in vec3 position;
layout(location = 1) in vec4 outwards;  // each part as a byte
layout(location = 3) in vec2 sway;

uniform mat4 viewProjection;
uniform mat4 world;
uniform vec3 eye;
uniform vec4 fog;
uniform vec3 fogColour;
uniform float time;

const vec3 ink = vec3(0.055, 0.035, 0.09);
const float width = 0.013;  // metres at 7 m

out vec3 vColour;

void main()
{
    vec3 p = (world * vec4(position, 1.0)).xyz;
    p.xz += sway.x * vec2(sin(time * 1.3 + sway.y), cos(time * 0.9 + sway.y * 1.7));
    float distance = length(eye - p);
    vec3 away = normalize(mat3(world) * (outwards.xyz * 2.0 - 1.0));
    gl_Position = viewProjection * vec4(p + away * width * (0.35 + 0.65 * min(distance / 7.0, 4.0)), 1.0);
    vColour = mix(ink, fogColour, clamp((distance - fog.x) * fog.y, 0.0, fog.z));
}
