layout(location = 0) in vec2 place;  // -0.5 to 0.5 across, 0 to 1 up

uniform mat4 viewProjection;
uniform mat4 world;
uniform vec2 size;
uniform vec3 eye;
uniform vec4 fog;

out vec2 vPlace;  // metres
out vec3 vPoint;
out float vFog;

void main()
{
    vPlace = place * size;
    vPoint = (world * vec4(vPlace, 0.0, 1.0)).xyz;
    gl_Position = viewProjection * vec4(vPoint, 1.0);
    vFog = clamp((length(eye - vPoint) - fog.x) * fog.y, 0.0, fog.z);
}
