/*
 * Connects the on-screen controls to the input manager and the hero's skills for as long as the
 * window is enabled. Enabling takes the hero from the unit factory, builds one button model per
 * skill family and listens for the hero's launch responses, which then switch the buttons and
 * their cooldown clocks. Each tick turns the camera and, without a keyboard, sends the stick's
 * direction on. Disabling undoes all this in a fixed order, because the button models are still
 * needed to reset the held actions.
 */
using Arena.Common.Metagame.Utils;
using Arena.Game.Cameras;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Usage;
using Arena.Game.Units.Signals;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>Gives the hero's skills their buttons, and passes on what the player does with stick, pad and buttons.</summary>
public sealed class InputPopupViewMediator(
    IInputManager inputManager, IConfigProviderService configProviderService,
    IUnitFactory unitFactory,
    PlayerLook playerLook, SkillCooldowns cooldowns)
    : WindowMediator<InputPopupViewModel>, ITickable
{
    /// <summary>
    /// Set from enabling to disabling only; null tells Tick that there is no hero to steer.
    /// </summary>
    private IUnit? _player;

    public UnitsSkillsDictionary SkillsDictionary => configProviderService.Get<UnitsSkillsDictionary>();

    protected override void OnEnable()
    {
        Show();
        AssertUtils.NotNull(unitFactory.Player, nameof(_player));
        _player = unitFactory.Player!;
        // The view must drop its old buttons before new ones arrive, since it places a skill only
        // in a slot without children.
        ViewModel.Clear.Execute();
        ConstructSkillButtons(_player);
        ViewModel.Direction.Subscribe(SetDirection).AddTo(WhileShown);
        // Not tied to WhileShown like the line above, so OnDisable has to unsubscribe it while the
        // hero is still known.
        _player.Events.Subscribe<SkillLaunchResponseSignal>(HandleResponse);
    }

    protected override void OnDisable()
    {
        // Without a last zero the direction sent before would remain the latest one.
        SetDirection(Vector2.Zero);
        // Stops the running clocks, which would otherwise go on writing to button models that are
        // about to be dropped.
        cooldowns.Clear();

        // A button that is held now will never report its release.
        foreach (var skill in ViewModel.Skills) inputManager.States.GetActionState(skill.Action.Value).Reset();
        _player?.Events.Unsubscribe<SkillLaunchResponseSignal>(HandleResponse);
        _player = null;
        // Removing a skill from the collection does nothing in the view, so this command is what
        // takes the buttons away.
        ViewModel.Clear.Execute();
        ViewModel.Skills.Clear();
    }

    public void Tick()
    {
        if (_player is null) return;
        UpdateCameraRotation();
        // Sent again in every tick, even when the stick has not moved and the subscription has
        // nothing to report.
        if (!inputManager.IsKeyboard) SetDirection(ViewModel.Direction.Value);
    }

    private void UpdateCameraRotation()
    {
        if (inputManager.IsKeyboard) playerLook.Turn();
        else playerLook.Turn(ViewModel.Rotation.Value);
    }

    /// <summary>One for each family, by the first skill of it.</summary>
    private void ConstructSkillButtons(IUnit player)
    {
        var resources = SkillsDictionary.GetDecoder(player.Stats.Preset).ActiveSkillsResources;
        foreach (var skill in player.CombatManager.ActiveSkills.AllSkills)
        {
            // A family that has its button already is passed over, so with two enabled skills of
            // one family the first decides icon and availability.
            if (!skill.Enabled || GetInputModel(skill.Family) is not null) continue;
            var button = new SkillInputViewModel();
            button.Action.Value = skill.Family;
            button.Icon.Value = resources.GetResource(skill.Family)?.Icon;
            button.IsVisible.Value = true;
            button.IsActive.Value = IsSkillAvailable(skill);
            button.Press.AddListener(inputManager.Press);
            button.Release.AddListener(inputManager.Release);
            // Added last, because the view reads the family at once to choose between a prepared
            // button and a free slot.
            ViewModel.Skills.Add(button);
        }
    }

    /// <summary>
    /// Skills of other families start as available. The ultimate needs the configured power: with a
    /// threshold of 50, 49 is too little and 50 is enough.
    /// </summary>
    private bool IsSkillAvailable(IActiveSkill skill) =>
        skill.Family != SkillFamilies.Ultimate
        || _player!.State.AttackPower.Value >= configProviderService.Get<AttackPowerSettings>().AttackPowerForUltimate;

    private void HandleResponse(SkillLaunchResponseSignal signal)
    {
        // A response for a family without a button is ignored.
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
                // Stopping leaves the button looking as it did in mid-cooldown, so both flags are
                // set by hand afterwards.
                cooldowns.Stop(button);
                button.IsActive.Value = true;
                button.IsActiveCooldown.Value = false;
                break;
        }
    }

    /// <summary>
    /// Compares the family exactly and returns null when no button has it, which is how building
    /// the buttons detects a new family.
    /// </summary>
    private SkillInputViewModel? GetInputModel(string action)
    {
        foreach (var skill in ViewModel.Skills)
            if (skill.Action.Value == action)
                return skill;
        return null;
    }

    private void SetDirection(Vector2 direction) => inputManager.FireDirectionEvent(new(direction));
}
