using System.Numerics;
using Arena.Engine.Maths;

namespace Arena.Engine.Effects;

/// <summary>Darkens the floor right below, wherever the sun stands. The object's size scales it.</summary>
public sealed class RoundShadow : DrawnEffect
{
    public float Radius { get; set; } = 0.3f;

    protected internal override void DrawShadow(EffectCanvas canvas) =>
        canvas.Fill(Shapes.Circle, FlatPlace.Lying(Transform.Position.Flat(), Radius * Transform.Scale.X), Tone.White);
}
