layout(location = 0) in vec3 position;
layout(location = 1) in vec4 tone;

uniform mat4 viewProjection;

out vec4 vTone;

void main()
{
    gl_Position = viewProjection * vec4(position, 1.0);
    vTone = tone;
}
