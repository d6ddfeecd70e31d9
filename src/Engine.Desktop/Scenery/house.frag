in vec4 vColor;  // alpha: whether lit windows glow here
in vec2 vPlace;
in float vFog;

uniform sampler2D windows;  // alpha: lit panes
uniform vec3 fogColor;
uniform vec3 tint;

const vec3 darkPane = vec3(0.62, 0.60, 0.74);

out vec4 result;

void main()
{
    vec4 window = texture(windows, vPlace);
    vec3 color = vColor.rgb * mix(window.rgb, darkPane, window.a);
    result = vec4(mix(mix(color * tint, window.rgb, window.a * vColor.a), fogColor * tint, vFog), 1.0);
}
