using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Signals;
using Arena.Game.Skills;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Heroes.Evade;
using Arena.Game.Units.Signals;

namespace Arena.Rehearsal.Watching;

/// <summary>
/// Whether the hero does what the player presses while he has control of him: when the hero is free, in a combo or in a dodge.
/// </summary>
public sealed class PressWatch
{
    private readonly IUnit _hero;
    private readonly List<Press> _open = [];
    private readonly HashSet<string> _answered = [];
    private readonly List<string> _withoutEffect = [];
    private IActiveSkill? _running;

    public PressWatch(PlayedBattle battle)
    {
        _hero = battle.Hero!;
        _hero.Events.Subscribe<SkillLaunchResponseSignal>(answer =>
        {
            if (answer.Response == SkillResponseType.SuccessUsage) _answered.Add(answer.Action);
        });
        var signals = battle.Game.Container.Resolve<ISignalObservable>();
        signals.Subscribe<DirectionInputSignal>(BeginFrame);
        signals.Subscribe<ButtonInputSignal>(Hear);
    }

    public int Count { get; private set; }

    /// <summary>The button of each press that came to nothing, and what the hero was doing.</summary>
    public IReadOnlyList<string> WithoutEffect => _withoutEffect;

    /// <summary>The stick is told in every frame, before the buttons. What was answered by then had waited for a skill to end.</summary>
    private void BeginFrame()
    {
        _running = _hero.CombatManager.ActiveSkills.ActiveSkill;
        foreach (var press in _open) press.HasEffect |= _answered.Contains(press.Family);
        _answered.Clear();
        for (var i = _open.Count - 1; i >= 0; i--)
            if (_open[i] is var press && (press.HasEffect || !_hero.CanUseSkill || (!press.IsDown && _running is null)))
                Close(press);
    }

    /// <summary>The hero has heard it before.</summary>
    private void Hear(ButtonInputSignal button)
    {
        var hasEffect = _answered.Remove(button.ActionName);
        if (button.State == ButtonState.PRESS && HasControl(hasEffect) && IsSkill(button.ActionName))
        {
            Count++;
            if (!hasEffect && !IsAskedFor(button.ActionName) && FindReady(button.ActionName) is [_, ..] ready)
                _open.Add(new(button.ActionName, _running?.ShortName() ?? "nothing", ready));
        }

        if (_open.Find(press => press.Family == button.ActionName) is not { } current) return;
        current.HasEffect |= hasEffect;
        current.IsHeld |= button.State == ButtonState.HOLD;
        if (button.State is ButtonState.RELEASE or ButtonState.None) current.IsDown = false;
    }

    private void Close(Press press)
    {
        _open.Remove(press);
        if (!press.HasEffect && _hero.CanUseSkill && press.CouldStart) _withoutEffect.Add($"{press.Family} during {press.During}");
    }

    /// <param name="hasStarted">The press has started a skill already.</param>
    private bool HasControl(bool hasStarted) =>
        _running is ActiveAttackSkill or AbstractEvadeSkill || (_running is null && (hasStarted || _hero.CanUseSkill));

    private bool IsSkill(string action) =>
        _hero.CombatManager.ActiveSkills.AllSkills.Any(skill => skill.Enabled && skill.Family == action);

    /// <summary>A combo goes on by itself or is at its last blow.</summary>
    private bool IsAskedFor(string family) =>
        (_running is ActiveAttackSkill && family == SkillFamilies.Attack) || _open.Exists(press => press.Family == family);

    /// <summary>How the button must be pressed for a skill that finds somebody. Nothing while it cools.</summary>
    private ButtonState[] FindReady(string family)
    {
        var skills = _hero.CombatManager.ActiveSkills.AllSkills.Where(skill => skill.Family == family).ToList();
        if (skills.Exists(skill => skill.Cooldown > 0)) return [];
        return [.. skills.Where(skill => skill.Enabled && skill.UseTrigger != ButtonState.None && skill.IsAvailable())
            .Select(skill => skill.UseTrigger)];
    }

    private sealed class Press(string family, string during, ButtonState[] ready)
    {
        public string Family => family;
        public string During => during;
        public bool IsDown { get; set; } = true;
        public bool IsHeld { get; set; }
        public bool HasEffect { get; set; }
        public bool CouldStart => ready.Contains(ButtonState.PRESS) || ready.Contains(IsHeld ? ButtonState.HOLD : ButtonState.RELEASE);
    }
}
