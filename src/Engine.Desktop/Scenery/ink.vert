layout(location = 0) in vec3 position;
layout(location = 1) in vec4 outwards;  // each part as a byte
layout(location = 3) in vec2 sway;

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec4 fog;
uniform vec3 fogColor;

#ifdef PROP
uniform mat4 world;
#else
uniform float time;
#endif

const vec3 ink = vec3(0.055, 0.035, 0.09);
const float width = 0.013;  // metres at 7 m

out vec3 vColor;
#ifdef HANGING
out vec3 vPlace;
#endif

void main()
{
    vec3 away = outwards.xyz * 2.0 - 1.0;
#ifdef PROP
    vec3 p = (world * vec4(position, 1.0)).xyz;
    away = mat3(world) * away;
#else
    // As in solid.vert, or a line would leave its thing.
    vec2 swing = fract(vec2(0.20, 0.15) * time + vec2(0.16, 0.27) * sway.y) * 2.0 - 1.0;
    vec3 p = position;
    p.xz += sway.x * 4.0 * swing * (1.0 - abs(swing));
#endif
#ifdef HANGING
    vPlace = p;
#endif
    float distance = length(eye - p);
    gl_Position = viewProjection * vec4(p + away * width * (0.35 + 0.65 * min(distance / 7.0, 4.0)), 1.0);
    vColor = mix(ink, fogColor, clamp((distance - fog.x) * fog.y, 0.0, fog.z));
}
