namespace Arena.Engine.Effects;

/// <summary>Darkens the floor right below, wherever the sun stands. The object's size scales it.</summary>
public sealed class RoundShadow : DrawnEffect
{
    /// <summary>How much wider it is where it is the only one.</summary>
    private const float WidthAlone = 1.6f;

    public float Radius { get; set; } = 0.3f;

    protected internal override void DrawShadow(EffectCanvas canvas)
    {
        var radius = Radius * Transform.Scale.X * (World.Drawing.HasCastShadows ? 1 : WidthAlone);
        canvas.Fill(FlatShapes.Circle, FlatPlace.Lying(Transform.Position.Flat(), radius), EffectColor.White);
    }
}
