namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws whatever it wants into the mask, <see cref="ShadowMask.Flat"/> and in white.</summary>
public interface IShadowCaster
{
    void DrawShadows(ShadowMask mask, DrawingWorld drawing);
}

/// <summary>
/// Fills the shadow mask for the floor. On a processor without a graphics card the switch to another target hands over what was drawn
/// before, as <see cref="HandOver"/> does.
/// </summary>
public sealed class ShadowPass(ShadowMask mask, params IShadowCaster[] casters) : IDrawPass
{
    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        mask.Aim(view);
        mask.Begin();
        foreach (var caster in casters) caster.DrawShadows(mask, drawing);
        view.Show();
    }
}
