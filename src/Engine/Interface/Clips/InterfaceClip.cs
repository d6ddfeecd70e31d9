namespace Arena.Engine.Interface.Clips;

/// <summary>Calls a public method of a component, with a number if the method wants one.</summary>
public readonly record struct ClipCall(float Time, string Method, int Argument);

/// <summary>Writes one property of one object. <paramref name="Path"/> leads there from the player's object; empty means itself.</summary>
public readonly record struct ClipTrack(string Path, Action<SceneObject, float> Write);

/// <summary>
/// A short film for elements of the interface: values over time for named children. Curves go on with their last value,
/// so a track may be shorter than the clip.
/// </summary>
public sealed class InterfaceClip(string name, float length)
{
    private readonly List<ClipTrack> _tracks = [];
    private readonly List<ClipCall> _calls = [];

    public string Name => name;
    public float Length => length;
    public bool Loops { get; init; }
    public IReadOnlyList<ClipTrack> Tracks => _tracks;

    /// <summary>In order of their times.</summary>
    public IReadOnlyList<ClipCall> Calls => _calls;

    /// <summary>Anchored position.</summary>
    public InterfaceClip Move(string path, Curve? x = null, Curve? y = null) => Add(path, (target, time) =>
    {
        var rectangle = target.Rectangle();
        var place = rectangle.AnchoredPosition;
        rectangle.AnchoredPosition = new(x?.At(time) ?? place.X, y?.At(time) ?? place.Y);
    });

    /// <summary>Degrees, counted against the clock.</summary>
    public InterfaceClip Turn(string path, Curve degrees) => Add(path, (target, time) =>
        target.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees.At(time) * Angles.ToRadians));

    public InterfaceClip Scale(string path, Curve scale) =>
        Add(path, (target, time) => target.Transform.LocalScale = new(scale.At(time)));

    /// <summary>Fades a canvas group with everything in it, or else a single graphic.</summary>
    public InterfaceClip Alpha(string path, Curve alpha) => Add(path, (target, time) =>
    {
        if (target.Get<CanvasGroup>() is { } group) group.Alpha = alpha.At(time);
        else if (target.Get<Graphic>() is { } graphic) graphic.Color = graphic.Color.WithAlpha(Math.Clamp(alpha.At(time), 0, 1));
    });

    /// <summary>Has a canvas group take clicks from a moment on.</summary>
    public InterfaceClip Unlock(string path, float from) =>
        Add(path, (target, time) => target.Get<CanvasGroup>()?.IsInteractable = time >= from);

    public InterfaceClip Fill(string path, Curve amount) =>
        Add(path, (target, time) => target.Require<Image>().FillAmount = amount.At(time));

    /// <summary>Switches an object on while the curve is above one half.</summary>
    public InterfaceClip Activity(string path, Curve isActive) =>
        Add(path, (target, time) => target.SetActive(isActive.At(time) > 0.5f));

    /// <summary>Calls a method of the player's object, or of the nearest one above that has it.</summary>
    public InterfaceClip Call(float time, string method, int argument = 0)
    {
        var index = _calls.FindIndex(call => call.Time > time);
        _calls.Insert(index < 0 ? _calls.Count : index, new(time, method, argument));
        return this;
    }

    /// <summary>Shows one moment on an object and calls nobody.</summary>
    public void Sample(SceneObject root, float time)
    {
        foreach (var track in _tracks)
            if (Find(root, track.Path) is { } target)
                track.Write(target, time);
    }

    internal static SceneObject? Find(SceneObject root, string path) => path.Length == 0 ? root : root.FindChild(path);

    private InterfaceClip Add(string path, Action<SceneObject, float> write)
    {
        _tracks.Add(new(path, write));
        return this;
    }
}
