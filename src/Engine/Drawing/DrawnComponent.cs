namespace Arena.Engine.Drawing;

/// <summary>
/// Describes something that can be seen. While it runs, the renderer finds it in the world's <see cref="DrawingWorld"/>;
/// it knows nothing of the renderer itself.
/// </summary>
public abstract class DrawnComponent : Component
{
    /// <summary>The type under which a pass finds it. A family that one pass draws names its base class.</summary>
    protected internal virtual Type DrawnAs => GetType();

    protected override void OnEnabled() => World.Drawing.Add(this);
    protected override void OnDisabled() => World.Drawing.Remove(this);
}
