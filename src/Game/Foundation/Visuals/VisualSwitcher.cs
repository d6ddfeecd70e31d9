namespace Arena.Game.Foundation.Visuals;

/// <summary>Blends one side of a scene's look between two states.</summary>
public abstract class VisualSwitcher<T> : Component
{
    protected T Prev { get; private set; } = default!;
    protected T Next { get; private set; } = default!;

    public void Prepare(T prev, T next) => (Prev, Next) = (prev, next);

    public void SetVisual(float progress) => Blend(Math.Clamp(progress, 0, 1));

    protected abstract void Blend(float share);
}
