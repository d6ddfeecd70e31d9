namespace Arena.Engine.Cameras;

/// <summary>
/// A view that the main camera can take. Of those that are switched on, the one switched on last is shown by the <see cref="CameraRig"/>.
/// Its object's place and turn are the view's.
/// </summary>
public abstract class VirtualCamera : Component
{
    /// <summary>Height of the picture in degrees.</summary>
    public float FieldOfView { get; set; } = 46;

    /// <summary>What may not come between the view and what it looks at.</summary>
    public LayerMask Obstacles { get; set; } = LayerMask.None;

    /// <summary>What the view is about. A change to this view keeps it in the picture.</summary>
    public abstract Vector3? Subject { get; }

    /// <summary>Carries the figure that nothing may hide.</summary>
    public virtual Transform? Followed => null;

    /// <summary>Carries a second figure, which only the first may hide.</summary>
    public virtual Transform? AlsoFollowed => null;

    /// <summary>Called only while this view is shown.</summary>
    protected internal abstract void Move(float unscaledDeltaTime);

    protected override void OnEnabled() => World.Drawing.Add(this);

    protected override void OnDisabled() => World.Drawing.Remove(this);
}
