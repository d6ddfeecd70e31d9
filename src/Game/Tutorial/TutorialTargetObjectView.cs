using Arena.Engine.Interface.Clips;

namespace Arena.Game.Tutorial;

/// <summary>Marks an element of the interface that the tutorial can ask about and point at.</summary>
public sealed class TutorialTargetObjectView : Component
{
    public const string ClipName = "TutorialObject";

    private TutorialController? _tutorialController;

    public required TutorialTargetObjectTag TargetObjectTag { get; init; }

    /// <summary>What the arrow snaps to: the view's own object unless another is set.</summary>
    public SceneObject Target
    {
        get => field ?? Object;
        set;
    }

    /// <summary>Plays while the arrow points here. Its clip is named <see cref="ClipName"/>.</summary>
    public ClipPlayer? Animation { get; set; }

    /// <summary>Has the tutorial checked again whenever the element appears or disappears.</summary>
    public bool NotifyOnEnable { get; init; }

    /// <param name="tutorialController">Null where a window is shown without a game, as in the gallery.</param>
    public void Construct(TutorialController? tutorialController = null)
    {
        _tutorialController = tutorialController;
        tutorialController?.RegisterTutorialObject(TargetObjectTag.ToString(), Object);
    }

    public void PlayAnimation()
    {
        StopAnimation();
        Animation?.Play();
    }

    public void StopAnimation()
    {
        if (Animation is null) return;
        Animation.Stop();
        Animation[ClipName].Time = 0;
        Animation.Transform.LocalRotation = Quaternion.Identity;
    }

    protected override void OnEnabled() => ActivityChanged();

    protected override void OnDisabled() => ActivityChanged();

    private void ActivityChanged()
    {
        StopAnimation();
        if (NotifyOnEnable) _tutorialController?.Update();
    }
}
