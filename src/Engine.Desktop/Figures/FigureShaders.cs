/*
 * Loads variants of the one figure shader and begins them with what their passes share.
 */
namespace Arena.Engine.Desktop.Figures;

internal static class FigureShaders
{
    /// <summary>Printed dots along the diagonal of one picture's height.</summary>
    private const float DotsPerHeight = 90;

    public static ShaderProgram Load(params ReadOnlySpan<string> defines) => ShaderProgram.Load(typeof(FigureShaders), "figure", defines);

    public static void Begin(ShaderProgram shader, in FrameView view, DrawState state = default)
    {
        view.Begin(shader, state);
        // A view 900 pixels high gives 0.1, or ten pixels per dot, so the pattern scales with the
        // picture.
        shader.Set("dotsPerPixel", DotsPerHeight / view.Size.Y);
    }
}
