using Arena.Engine.Interface.Clips;

namespace Arena.Content.Interface.Kit;

/// <summary>Movements that the clips of many windows share.</summary>
public static class ClipMotions
{
    private const float PopDuration = 0.28f;

    /// <summary>
    /// A part springs to its size and fades in. It needs a canvas group, or to be a single graphic. A group takes no clicks before it is
    /// nearly there, so that a double click on the screen before does not press what appears under the pointer.
    /// </summary>
    /// <param name="from">Below 1 it grows into place, above 1 it is stamped down.</param>
    public static InterfaceClip Pop(this InterfaceClip clip, string path, float start, float from = 0.6f) => clip
        .Unlock(path, start + PopDuration * 0.9f)
        .Alpha(path, Curve.Linear((start, 0), (start + 0.08f, 1)))
        .Scale(path, Curve.Smooth((start, from), (start + PopDuration * 0.6f, from < 1 ? 1.07f : 0.95f), (start + PopDuration, 1)));

    /// <summary>A new child that a clip can scale about its middle and fade as a whole.</summary>
    public static SceneObject PutGroup(this SceneObject parent, string name, Place place)
    {
        var group = parent.Put(name, place.About(Align.Center));
        group.Add<CanvasGroup>();
        return group;
    }

    /// <summary>Has a group pop whenever it appears.</summary>
    public static SceneObject Popping(this SceneObject group, float delay = 0, float from = 0.6f)
    {
        group.Add<ClipPlayer>(player => (player.PlaysOnEnable, player.IsUnscaled) = (true, true))
            .Add(new InterfaceClip("pop", delay + PopDuration).Pop("", delay, from));
        return group;
    }
}
