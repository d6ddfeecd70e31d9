layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 place;  // metres from the middle

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec3 right;
uniform vec3 up;

out vec3 vColor;
out vec2 vPlace;  // 1 is the rim

void main()
{
    // A little nearer, or the wall behind the lamp would cut it.
    vec3 p = position + normalize(eye - position) * 0.4 + right * place.x + up * place.y;
    gl_Position = viewProjection * vec4(p, 1.0);
    vColor = color.rgb;
    vPlace = sign(place);
}
