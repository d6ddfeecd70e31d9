using Arena.Engine.Scenes;

namespace Arena.Engine.Drawing;

/// <summary>
/// Describes something that can be seen. While it runs, the renderer finds it in the world's <see cref="DrawingWorld"/>;
/// it knows nothing of the renderer itself.
/// </summary>
public abstract class DrawnComponent : Component
{
    protected override void OnEnabled() => World.Drawing.Add(this);
    protected override void OnDisabled() => World.Drawing.Remove(this);
}
