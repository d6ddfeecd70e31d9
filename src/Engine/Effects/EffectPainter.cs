using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>Puts all running effects onto a canvas: first the floor's, then the others from far to near.</summary>
public sealed class EffectPainter
{
    private DrawnEffect[] _effects = new DrawnEffect[64];
    private float[] _depths = new float[64];

    public void Paint(EffectCanvas canvas, DrawingWorld drawing)
    {
        var count = Sort(canvas, drawing);
        for (var i = 0; i < count; i++) _effects[i].DrawOnFloor(canvas);
        for (var i = 0; i < count; i++) _effects[i].Draw(canvas);
        Array.Clear(_effects, 0, count);
    }

    public void PaintShadows(EffectCanvas canvas, DrawingWorld drawing)
    {
        var running = drawing.Of<DrawnEffect>();
        for (var i = 0; i < running.Count; i++) ((DrawnEffect)running[i]).DrawShadow(canvas);
    }

    private int Sort(EffectCanvas canvas, DrawingWorld drawing)
    {
        var running = drawing.Of<DrawnEffect>();
        if (running.Count > _effects.Length)
        {
            _effects = new DrawnEffect[running.Count * 2];
            _depths = new float[running.Count * 2];
        }

        for (var i = 0; i < running.Count; i++)
        {
            var effect = (DrawnEffect)running[i];
            _effects[i] = effect;
            _depths[i] = effect.Overlap - Vector3.Distance(effect.Middle, canvas.Eye);
        }

        Array.Sort(_depths, _effects, 0, running.Count);
        return running.Count;
    }
}
