using Arena.Game.Tutorial;

namespace Arena.Game.UI.Windows.TutorialPopup;

/// <summary>Moves the arrow to the target of the tutorial's current step, whether the popup is shown or not.</summary>
public sealed class TutorialPopupViewMediator(TutorialController tutorial, World world) : WindowMediator<TutorialPopupViewModel>
{
    /// <summary>The one node of the skill trees that a step can point at.</summary>
    public const string SkillSlotId = "LynxEvasion";

    private readonly CoroutineContainer _routine = new(world);
    private TutorialTargetObjectView? _target;

    private SkillsScreenViewModel SkillsScreen => WindowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true);

    protected override void OnInitialize()
    {
        tutorial.StepUpdate += StepUpdated;
        Lifetime.Add(new Cleanup(() => tutorial.StepUpdate -= StepUpdated));
    }

    private void StepUpdated(TutorialStep? step) => _routine.Start(UpdateArrow(step));

    private IEnumerator UpdateArrow(TutorialStep? step)
    {
        if (_target.IsAlive()) _target.StopAnimation();
        ViewModel.Arrow.IsVisible.Value = false;

        // A screen that opens in this frame is built and laid out by then.
        yield return Wait.EndOfFrame;
        if (step is null or { HighlightObject: TutorialTargetObjectTag.None }) yield break;
        _target = FindObject(step.HighlightObject)?.Get<TutorialTargetObjectView>();
        if (_target is null) yield break;
        ViewModel.Arrow.IsVisible.Value = true;
        _target.PlayAnimation();
        ViewModel.Arrow.SnapToObject.Execute(_target.Target, step.ArrowPosition);
    }

    private SceneObject? FindObject(TutorialTargetObjectTag tag) => tag switch
    {
        TutorialTargetObjectTag.HeroSlot => SkillsScreen.CharacterSelectViewModel.Characters.LastOrDefault()?.SceneObject.Value,
        TutorialTargetObjectTag.SkillSlot => SkillsScreen.SkillTreeViewModel.Skills.SelectMany(tier => tier)
            .FirstOrDefault(skill => skill.SkillId.Value == SkillSlotId)?.SceneObject.Value,
        _ => tutorial.GetObjectByTag(tag.ToString()),
    };
}
