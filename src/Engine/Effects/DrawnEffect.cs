using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>Something flat and lively that draws itself as triangles. All of them share one buffer and one pass.</summary>
public abstract class DrawnEffect : DrawnComponent
{
    /// <summary>Effects are drawn from far to near, by this point.</summary>
    public virtual Vector3 Middle => Transform.Position;

    /// <summary>It also covers others that are so many metres nearer.</summary>
    protected internal virtual float Overlap => 0;

    protected internal sealed override Type DrawnAs => typeof(DrawnEffect);

    /// <summary>What lies on the floor, below all that stands.</summary>
    protected internal virtual void DrawOnFloor(EffectCanvas canvas)
    {
    }

    protected internal virtual void Draw(EffectCanvas canvas)
    {
    }

    /// <summary>What throws a shadow, in any solid tone. The triangles are flattened along the sun.</summary>
    protected internal virtual void DrawShadow(EffectCanvas canvas)
    {
    }
}
