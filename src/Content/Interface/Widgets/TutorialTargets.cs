using Arena.Engine.Interface.Clips;
using Arena.Game.Tutorial;

namespace Arena.Content.Interface.Widgets;

/// <summary>Buttons that the tutorial's arrow can point at.</summary>
public static class TutorialTargets
{
    /// <summary>Shakes, and rests for as long as the arrow needs to nudge it again.</summary>
    private static readonly InterfaceClip Attention = new InterfaceClip(TutorialTargetObjectView.ClipName, 1.4f) { Loops = true }
        .Turn("", Curve.Smooth((0, 0), (0.08f, 5), (0.2f, -5), (0.32f, 3), (0.44f, -1.5f), (0.54f, 0)));

    /// <param name="body">What shakes while the arrow points here, about its own middle. A button's body, if none is given.</param>
    public static void AsTutorialTarget(this SceneObject owner, TutorialTargetObjectTag tag, SceneObject? body = null)
    {
        body ??= owner.FindChild("body")!;
        owner.Add(new TutorialTargetObjectView
        {
            TargetObjectTag = tag, Animation = body.Add(new ClipPlayer { IsUnscaled = true }).Add(Attention),
        });
    }
}
