namespace Arena.Engine.Effects;

/// <summary>What a line is made of. One look may serve many lines.</summary>
public interface ILineLook
{
    void Draw(EffectCanvas canvas, ReadOnlySpan<Vector3> points, float startWidth, float endWidth, Color tint);
}
