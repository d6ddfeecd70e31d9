using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Also of figures that the picture itself doesn't show: their shadows may reach into it.</summary>
internal sealed class FigureShadows(FigureCrowd crowd) : IShadowCaster
{
    /// <summary>Thinner figures have no shadow yet: it would lie there before anybody can be seen.</summary>
    private const float LeastOpacity = 0.5f;

    /// <summary>One half of a closed surface covers as much of the floor as both.</summary>
    private static readonly DrawState OneSided = ShadowMask.Flat with { Culling = Culling.Back };

    private readonly ShaderProgram _shader = FigureShaders.Load("SHADOW");

    public void DrawShadows(ShadowMask mask, DrawingWorld drawing)
    {
        if (!drawing.HasCastShadows) return;
        crowd.Posed.Clear();
        var renderers = drawing.Of<FigureRenderer>();
        for (var i = 0; i < renderers.Count; i++)
        {
            var renderer = (FigureRenderer)renderers[i];
            if (!renderer.IsVisible || !renderer.HasShadow || renderer.Flat is not null) continue;
            if (renderer.Material.GetFloat(FigureRenderer.Opacity) < LeastOpacity) continue;
            if (!mask.Covers(renderer.Middle) || crowd.Find(renderer.Figure) is not { } figure) continue;
            crowd.Posed.Add(figure, renderer, FigureDetail.Outline);
        }

        crowd.Posed.Load();
        _shader.Use(OneSided);
        _shader.Set("viewProjection", mask.Projection);
        crowd.Posed.DrawAll();
    }
}
