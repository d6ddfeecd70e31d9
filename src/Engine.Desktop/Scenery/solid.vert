layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 sway;  // metres, phase

uniform mat4 viewProjection;
uniform vec3 eye;
uniform vec4 fog;  // start, 1 / length, most
uniform vec3 fogColor;
uniform vec3 tint;

#ifdef PROP
uniform mat4 world;
#else
uniform float time;
#endif

out vec3 vColor;
#ifdef HANGING
out vec3 vPlace;
#endif

void main()
{
#ifdef PROP
    vec3 p = (world * vec4(position, 1.0)).xyz;
#else
    // Two parabolas instead of a sine: without a graphics card, corners are the dear part of a place.
    vec2 swing = fract(vec2(0.20, 0.15) * time + vec2(0.16, 0.27) * sway.y) * 2.0 - 1.0;
    vec3 p = position;
    p.xz += sway.x * 4.0 * swing * (1.0 - abs(swing));
#endif
#ifdef HANGING
    vPlace = p;
#endif
    gl_Position = viewProjection * vec4(p, 1.0);
    vColor = tint * mix(color.rgb, fogColor, clamp((length(eye - p) - fog.x) * fog.y, 0.0, fog.z));
}
