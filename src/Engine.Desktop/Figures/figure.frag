in vec3 vNormal;
in vec2 vPlace;
in vec3 vToEye;
in float vFog;

uniform sampler2D costume;
uniform vec3 sun;
uniform vec3 shade;
uniform vec3 rim;
uniform vec3 fogColor;
uniform vec4 tint;
uniform vec4 flash;
uniform vec4 flatColor;
uniform float opacity;
uniform float dotsPerPixel;

out vec4 color;

#ifdef DOTS
// Fading in this style: printed dots that shrink, never a veil.
void thin(float share)
{
    vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    if (length(fract(grid) - 0.5) > share * 0.80) discard;
}
#endif

void main()
{
#ifdef SHADOW
    color = vec4(1.0);
#else
#ifdef FLAT
    color = vec4(flatColor.rgb, 1.0);
#elif defined(HULL)
    color = vec4(mix(flatColor.rgb, fogColor, vFog), 1.0);
#else
    vec3 n = normalize(vNormal);
    vec3 paint = texture(costume, vPlace).rgb * tint.rgb;
    float light = dot(n, sun);
    float lit = smoothstep(0.02, 0.07, light);
    float highlight = smoothstep(0.68, 0.72, light);
#ifdef HALFTONE
    vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * dotsPerPixel;
    lit = max(lit, 0.6 * smoothstep(0.0, 0.12, (light + 0.30) * 1.1 - length(fract(grid) - 0.5)));
#endif
    vec3 c = paint * mix(shade, vec3(1.0), lit) + highlight * (paint * 0.16 + 0.035);

    float edge = smoothstep(0.64, 0.70, 1.0 - dot(n, vToEye));
    edge *= smoothstep(-0.35, -0.1, n.y + 0.25 * light + 0.15);
    c += rim * edge * (0.35 + 0.65 * lit);

    c = mix(c, flash.rgb, flash.a);
    color = vec4(mix(c, fogColor, vFog), 1.0);
#endif
#ifdef DOTS
    // Last: a texture read after it may come from the wrong mipmap beside each hole.
    thin(opacity);
#endif
#endif
}
