layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 place;

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec4 fog;

out vec4 vColor;
out vec2 vPlace;
out float vFog;

void main()
{
    gl_Position = viewProjection * vec4(position, 1.0);
    vColor = color;
    vPlace = place;
    vFog = clamp((length(eye - position) - fog.x) * fog.y, 0.0, fog.z);
}
