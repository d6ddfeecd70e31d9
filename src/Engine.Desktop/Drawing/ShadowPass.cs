using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws whatever it wants in white with the mask's projection; depth test and culling are off.</summary>
public interface IShadowCaster
{
    void DrawShadows(ShadowMask mask, DrawingWorld drawing);
}

/// <summary>
/// Fills the shadow mask for the floor. Put it after the pass that draws bodies: on a processor without a graphics card
/// the switch to another target makes the bodies appear while the rest of the frame is being prepared.
/// </summary>
public sealed class ShadowPass(ShadowMask mask, params IShadowCaster[] casters) : IDrawPass
{
    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        mask.Aim(view);
        mask.Begin();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        foreach (var caster in casters) caster.DrawShadows(mask, drawing);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthTest();
        view.Show();
    }
}
