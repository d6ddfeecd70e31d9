using System.Numerics;
using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>One shape that stays: the splash at a web's end, a spot under a body. The object's size scales it.</summary>
public sealed class ShapeDrawer : DrawnEffect
{
    public FlatShape Shape { get; set; } = Shapes.Disc;
    public EffectPaint? Paint { get; set; }

    /// <summary>On the floor instead of towards the eye.</summary>
    public bool Lies { get; set; }

    /// <summary>Drawn so much nearer to the eye.</summary>
    public float Near { get; set; }

    public Material Material { get; } = new(("_TintColor", Vector4.One));

    protected internal override void DrawOnFloor(EffectCanvas canvas)
    {
        if (!Lies) return;
        var centre = Transform.Position + new Vector3(0, 0.013f, 0);
        Draw(canvas, FlatPlace.Lying(centre, 1) with { Width = Transform.Scale.X, Height = Transform.Scale.Z });
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        if (Lies) return;
        var (centre, size) = canvas.Pull(Transform.Position, Near);
        Draw(canvas, canvas.Facing(centre, 1) with { Width = Transform.Scale.X * size, Height = Transform.Scale.Y * size });
    }

    private void Draw(EffectCanvas canvas, in FlatPlace place)
    {
        if (Paint is null || MathF.Min(place.Width, place.Height) < 0.002f) return;
        var tint = Material.GetColor("_TintColor");
        if (Paint.Edge > 0) canvas.Fill(Shape, place, Paint.Ink.Tinted(tint), grown: canvas.InkAt(place.Centre) * Paint.Edge);
        foreach (var coat in Paint.Coats) canvas.Fill(Shape, place, coat.Tone.Tinted(tint), coat.Outer);
    }
}
