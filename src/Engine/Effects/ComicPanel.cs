using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>
/// While it runs, the place behind the fighters gives way to rays that leave this object. Meant for a few frames.
/// </summary>
public sealed class ComicPanel : DrawnComponent
{
    private long _firstFrame;

    /// <summary>The rays jump with every second frame.</summary>
    public int Variant => (int)(World.Clock.Frame - _firstFrame) / 2;

    public Vector3 Centre => Transform.Position;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _firstFrame = World.Clock.Frame;
    }
}
