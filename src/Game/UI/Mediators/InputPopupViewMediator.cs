using Arena.Common.Metagame.Utils;
using Arena.Game.Cameras;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Usage;
using Arena.Game.UI.Views.Input;
using Arena.Game.Units.Signals;

namespace Arena.Game.UI.Mediators;

/// <summary>Gives the hero's skills their buttons, and passes on what the player does with stick, pad and buttons.</summary>
public sealed class InputPopupViewMediator(
    IWindowModelsFactory windowModelsFactory, IInputManager inputManager, IConfigProviderService configProviderService,
    IUnitFactory unitFactory,
    PlayerLook playerLook, SkillCooldowns cooldowns)
    : IViewMediator, INeedInitialize, ITickable
{
    private readonly List<IDisposable> _disposables = [];
    private InputPopupViewModel _inputViewModel = null!;
    private IUnit? _player;

    public void Initialize()
    {
        _inputViewModel = windowModelsFactory.Build<InputPopupViewModel>(asSingle: true);
        _inputViewModel.TryShow.AddListener(_ => Enable());
        _inputViewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        if (_player is not null) Disable();
        _inputViewModel.Show.Execute(null);
        AssertUtils.NotNull(unitFactory.Player, nameof(_player));
        _player = unitFactory.Player!;
        _inputViewModel.Clear.Execute();
        ConstructSkillButtons(_player);
        _inputViewModel.Direction.Subscribe(SetDirection).AddTo(_disposables);
        _player.Events.Subscribe<SkillLaunchResponseSignal>(HandleResponse);
    }

    public void Disable()
    {
        foreach (var disposable in _disposables) disposable.Dispose();
        _disposables.Clear();
        SetDirection(Vector2.Zero);
        cooldowns.Clear();

        // Whoever holds a button now will not be heard letting it go.
        foreach (var skill in _inputViewModel.Skills) inputManager.States.GetActionState(skill.Action.Value).Reset();
        _player?.Events.Unsubscribe<SkillLaunchResponseSignal>(HandleResponse);
        _player = null;
        _inputViewModel.Clear.Execute();
        _inputViewModel.Skills.Clear();
    }

    public void Tick()
    {
        if (_player is null) return;
        if (inputManager.IsKeyboard)
        {
            playerLook.Turn();
            return;
        }

        playerLook.Turn(_inputViewModel.Rotation.Value);
        SetDirection(_inputViewModel.Direction.Value);
    }

    /// <summary>One for each family, by the first skill of it.</summary>
    private void ConstructSkillButtons(IUnit player)
    {
        var resources = configProviderService.Get<UnitsSkillsDictionary>().GetDecoder(player.Stats.Preset).ActiveSkillsResources;
        foreach (var skill in player.CombatManager.ActiveSkills.AllSkills)
        {
            if (!skill.Enabled || GetInputModel(skill.Family) is not null) continue;
            var button = new SkillInputViewModel();
            button.Action.Value = skill.Family;
            button.Icon.Value = resources.GetResource(skill.Family)?.Icon;
            button.IsVisible.Value = true;
            button.IsActive.Value = IsSkillAvailable(skill);
            button.Press.AddListener(inputManager.Press);
            button.Release.AddListener(inputManager.Release);
            _inputViewModel.Skills.Add(button);
        }
    }

    private bool IsSkillAvailable(IActiveSkill skill) =>
        skill.Family != SkillFamilies.Ultimate
        || _player!.State.AttackPower.Value >= configProviderService.Get<AttackPowerSettings>().AttackPowerForUltimate;

    private void HandleResponse(SkillLaunchResponseSignal signal)
    {
        if (GetInputModel(signal.Action) is not { } button) return;
        switch (signal.Response)
        {
            case SkillResponseType.SuccessUsage:
                cooldowns.Start(button, signal.Cooldown, signal.CooldownDuration);
                break;
            case SkillResponseType.ErrorCondition:
                button.IsActive.Value = false;
                button.IsActiveCooldown.Value = false;
                break;
            case SkillResponseType.Available:
                cooldowns.Stop(button);
                button.IsActive.Value = true;
                button.IsActiveCooldown.Value = false;
                break;
        }
    }

    private SkillInputViewModel? GetInputModel(string action)
    {
        foreach (var skill in _inputViewModel.Skills)
            if (skill.Action.Value == action)
                return skill;
        return null;
    }

    private void SetDirection(Vector2 direction) => inputManager.FireDirectionEvent(new(direction));
}
