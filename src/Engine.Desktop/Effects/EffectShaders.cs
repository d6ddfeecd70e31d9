namespace Arena.Engine.Desktop.Effects;

internal static class EffectShaders
{
    /// <summary>
    /// Fading in this style: printed dots that shrink, never a veil. 1 is solid, 0 is gone.
    /// There are 90 dots to the height of a picture.
    /// </summary>
    public const string Dots = """
        uniform float uDotsPerPixel;
        float dots(float cover) {
            if (cover > 0.995) return 1.0;
            vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * uDotsPerPixel;
            float radius = cover * 0.80;
            return smoothstep(radius, radius - 0.09, length(fract(grid) - 0.5));
        }

        """;

    public const float DotsPerPicture = 90;

    public const string Vertex = """
        layout(location = 0) in vec3 aPosition;
        layout(location = 1) in vec4 aColor;
        uniform mat4 uViewProjection;
        out vec4 vColor;
        void main() {
            gl_Position = uViewProjection * vec4(aPosition, 1.0);
            vColor = aColor;
        }
        """;

    public const string Solid = """
        in vec4 vColor;
        out vec4 oColor;
        void main() { oColor = vec4(vColor.rgb, 1.0); }
        """;

    public const string Dotted = Dots + """
        in vec4 vColor;
        out vec4 oColor;
        void main() { oColor = vec4(vColor.rgb, dots(vColor.a)); }
        """;
}
