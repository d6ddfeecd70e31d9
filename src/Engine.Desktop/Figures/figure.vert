layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 place;
layout(location = 3) in vec4 boneIndices;
layout(location = 4) in vec4 boneWeights;

uniform mat4 viewProjection;
uniform vec4 bones[75];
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
    ivec4 i = ivec4(boneIndices) * 3;
    vec4 w = boneWeights;
    vec4 x = bones[i.x] * w.x + bones[i.y] * w.y + bones[i.z] * w.z + bones[i.w] * w.w;
    vec4 y = bones[i.x + 1] * w.x + bones[i.y + 1] * w.y + bones[i.z + 1] * w.z + bones[i.w + 1] * w.w;
    vec4 z = bones[i.x + 2] * w.x + bones[i.y + 2] * w.y + bones[i.z + 2] * w.z + bones[i.w + 2] * w.w;
    vec4 bound = vec4(position, 1.0);
    vec3 p = vec3(dot(x, bound), dot(y, bound), dot(z, bound));

#ifndef SHADOW
    vec3 n = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
    vec3 toEye = eye - p;
    float distance = length(toEye);
    vFog = clamp((distance - fog.x) * fog.y, 0.0, fog.z);

#ifdef HULL
    p += normalize(n) * ink * (0.35 + 0.65 * min(distance / 7.0, 4.0));
    // Near the floor the outline keeps its place, or it would sink in.
    p -= toEye * (setBack * clamp(p.y * 1.5, 0.0, 1.0) / distance);
#else
    // Only the calm face lies in this corner of the texture.
    bool isFace = place.x > 0.5 && place.y < 0.4375;
    vPlace = isFace ? place * face.xy + face.zw : place;
    vNormal = n;
    vToEye = toEye / distance;
#endif
#endif

    gl_Position = viewProjection * vec4(p, 1.0);
}
