using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;

namespace Arena.Engine.Desktop.Figures;

internal static class FigureShaders
{
    /// <summary>Printed dots along the diagonal of one picture's height.</summary>
    private const float DotsPerHeight = 90;

    public static ShaderProgram Load(params ReadOnlySpan<string> defines) => ShaderProgram.Load(typeof(FigureShaders), "figure", defines);

    public static void Begin(ShaderProgram shader, in FrameView view)
    {
        shader.Use();
        shader.Set("viewProjection", view.ViewProjection);
        shader.Set("eye", view.Eye);
        shader.Set("fog", view.Fog);
        shader.Set("fogColor", view.Atmosphere.Fog.Rgb);
        shader.Set("dotsPerPixel", DotsPerHeight / view.Size.Y);
    }
}
