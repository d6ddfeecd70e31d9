layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 place;

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec4 fog;       // start, 1 / length, most
uniform vec4 face;      // moves the head's texture to another expression: factors, distances
uniform float ink;      // metres of line at 7 m
uniform float setBack;  // metres by which an outline lies behind its figure

out vec3 vNormal;
out vec2 vPlace;
out vec3 vToEye;
out float vFog;

void main()
{
    vec3 p = position;

#ifndef SHADOW
    vec3 toEye = eye - p;
    float distance = length(toEye);
    vFog = clamp((distance - fog.x) * fog.y, 0.0, fog.z);

#ifdef HULL
    p += normalize(normal) * ink * (0.35 + 0.65 * min(distance / 7.0, 4.0));
    // Near the floor the outline keeps its place, or it would sink in.
    p -= toEye * (setBack * clamp(p.y * 1.5, 0.0, 1.0) / distance);
#else
    // Only the calm face lies in this corner of the texture.
    bool isFace = place.x > 0.5 && place.y < 0.4375;
    vPlace = isFace ? place * face.xy + face.zw : place;
    vNormal = normal;
    vToEye = toEye / distance;
#endif
#endif

    gl_Position = viewProjection * vec4(p, 1.0);
}
