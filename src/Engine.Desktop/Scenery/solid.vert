layout(location = 0) in vec3 position;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec2 sway;  // metres, phase

uniform mat4 viewProjection;
uniform mat4 world;
uniform vec3 eye;
uniform vec4 fog;  // start, 1 / length, most
uniform vec3 fogColour;
uniform float time;

out vec3 vColour;

void main()
{
    vec3 p = (world * vec4(position, 1.0)).xyz;
    p.xz += sway.x * vec2(sin(time * 1.3 + sway.y), cos(time * 0.9 + sway.y * 1.7));
    gl_Position = viewProjection * vec4(p, 1.0);
    vColour = mix(colour.rgb, fogColour, clamp((length(eye - p) - fog.x) * fog.y, 0.0, fog.z));
}
