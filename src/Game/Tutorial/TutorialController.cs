using Arena.Game.Foundation.Signals;
using Arena.Game.Progress.Roster;

namespace Arena.Game.Tutorial;

/// <summary>Works out anew which step to show whenever something happens that matters. Only completed sequences are saved.</summary>
public sealed class TutorialController(
    ITutorialService tutorialService, IInventoryService inventoryService, IConfigProviderService configProvider,
    ICharacterUpgradeService upgradeService, IViewCharactersProvider characters, Container container, IUINavigator navigator,
    IWindowModelsFactory windowModels, ISignalObservable signals, IAnalytics analytics, World world) : INeedInitialize, IDisposable
{
    private readonly Dictionary<string, SceneObject> _targets = [];
    private readonly List<IDisposable> _subscriptions = [];
    private TutorialStep? _currentStep;

    /// <summary>With null when no step is current any more.</summary>
    public event Action<TutorialStep?>? StepUpdate;

    private INotifyCommand<string> SelectSkillSlot =>
        windowModels.Build<SkillsScreenViewModel>(asSingle: true).SkillTreeViewModel.SelectSkillSlot;

    public void Initialize()
    {
        signals.Subscribe<SkillObtainedSignal>(Update);
        upgradeService.OnNextCharacterUnlocked += UpdateAfter;
        characters.CharacterSelected += UpdateAfter;
        navigator.OnShowScreen += UpdateAfter;
        navigator.OnHideScreen += UpdateAfter;
        SelectSkillSlot.Subscribe(UpdateAfter).AddTo(_subscriptions);
        inventoryService.GetCash().Subscribe(_ => Update()).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        signals.Unsubscribe<SkillObtainedSignal>(Update);
        upgradeService.OnNextCharacterUnlocked -= UpdateAfter;
        characters.CharacterSelected -= UpdateAfter;
        navigator.OnShowScreen -= UpdateAfter;
        navigator.OnHideScreen -= UpdateAfter;
        _subscriptions.DisposeAll();
    }

    public IReadOnlyList<string> GetCompletedSequences() => tutorialService.GetCompletedSequences();

    /// <summary>Replaces the object that had the tag before.</summary>
    public void RegisterTutorialObject(string tutorialTargetObjectTag, SceneObject target) => _targets[tutorialTargetObjectTag] = target;

    public SceneObject? GetObjectByTag(string tutorialTargetObjectTag) => _targets.GetValueOrDefault(tutorialTargetObjectTag);

    /// <summary>Called in the middle of other things, so an error costs only the arrow.</summary>
    public void Update()
    {
        if (!world.Try("The tutorial", ShowStep)) SetStep(null);
    }

    private void UpdateAfter(object cause) => Update();

    private void ShowStep()
    {
        foreach (var incomplete in GetIncompleteSequences())
            if (AllHold(incomplete.CompletionConditions))
                tutorialService.CompleteSequence(incomplete.Name);

        var sequence = GetIncompleteSequences().Find(sequence => AllHold(sequence.ActivationConditions));
        var step = sequence?.Steps.FindLast(step => AllHold(step.ActivationConditions) && !AllHold(step.CompletionConditions));
        if (SetStep(step) && step is not null) analytics.ActivateTutorialStep(sequence!.Name, sequence.Steps.IndexOf(step));
    }

    private bool SetStep(TutorialStep? step)
    {
        if (step == _currentStep) return false;
        _currentStep = step;
        StepUpdate?.Invoke(step);
        return true;
    }

    private List<TutorialSequence> GetIncompleteSequences()
    {
        var completed = GetCompletedSequences();
        return [.. configProvider.Get<TutorialConfiguration>().TutorialSequences.Where(sequence => !completed.Contains(sequence.Name))];
    }

    private bool AllHold(IReadOnlyList<ITutorialCondition> conditions) => conditions.All(condition => condition.Check(container));
}
