layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec3 tint;
uniform vec2 drift;  // cosine and sine of the clouds' turn

out vec4 vColor;

void main()
{
    vec3 p = vec3(position.x * drift.x + position.z * drift.y, position.y, position.z * drift.x - position.x * drift.y);
    gl_Position = (viewProjection * vec4(eye + p, 1.0)).xyww * vec4(1.0, 1.0, 0.99999, 1.0);
    vColor = vec4(color.rgb * tint, color.a);
}
