namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws whatever it wants into the mask, <see cref="ShadowMask.Flat"/> and in white.</summary>
public interface IShadowCaster
{
    void DrawShadows(ShadowMask mask, DrawingWorld drawing);
}

/// <summary>Fills the shadow mask for the floor.</summary>
public sealed class ShadowPass(ShadowMask mask, params IShadowCaster[] casters) : IDrawPass
{
    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        mask.Aim(view);
        mask.Begin();
        foreach (var caster in casters) caster.DrawShadows(mask, drawing);
    }
}
