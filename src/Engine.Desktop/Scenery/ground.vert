layout(location = 0) in vec3 position;
layout(location = 3) in vec2 place;

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec4 fog;
uniform vec3 maskView;  // middle of the fighters' shadow mask, 1 / width

out vec2 vPlace;
out vec2 vMask;
out float vFog;

#ifdef OPEN
uniform float width;  // of the whole ground
out vec2 vBorders;
#endif

void main()
{
    gl_Position = viewProjection * vec4(position, 1.0);
    vPlace = place;
    vMask = (position.xz - maskView.xy) * maskView.z + 0.5;
#ifdef OPEN
    vBorders = position.xz / width + 0.5;
#endif
    vFog = clamp((length(eye - position) - fog.x) * fog.y, 0.0, fog.z);
}
