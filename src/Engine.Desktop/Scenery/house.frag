in vec4 vColour;  // alpha: whether lit windows glow here
in vec2 vPlace;
in float vFog;

uniform sampler2D windows;  // alpha: lit panes
uniform vec3 fogColour;

const vec3 darkPane = vec3(0.62, 0.60, 0.74);

out vec4 result;

void main()
{
    vec4 window = texture(windows, vPlace);
    vec3 colour = vColour.rgb * mix(window.rgb, darkPane, window.a);
    result = vec4(mix(mix(colour, window.rgb, window.a * vColour.a), fogColour, vFog), 1.0);
}
