using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Usage;

namespace Arena.Game.Skills;

/// <summary>
/// Turns the hero's buttons into skills. While one runs, a press is offered to it first; then it may ask for the skill that follows,
/// or for one that breaks the running one off.
/// </summary>
public sealed class PlayerSkillTaskManager : AbstractSkillTaskManager, IDisposable
{
    /// <summary>The family whose button follows the attack power.</summary>
    public const string FatalityFamilyName = SkillFamilies.Ultimate;

    private readonly IConfigProviderService _config;
    private readonly ActiveSkillsUsageSequence _usageSequence;
    private readonly SkillRotations _rotations;
    private readonly IDisposable _attackPowerWatch;
    private readonly List<FollowUp> _followUps = [];
    private IActiveSkill? _runningSkill;

    public PlayerSkillTaskManager(
        IUnit unit, IActiveSkillsManager skills, IEnumerable<ActiveSkillModel> baseSkills,
        ActiveSkillsUsageSequence usageSequence, SkillRotations rotations, IConfigProviderService configProvider)
        : base(unit, skills, baseSkills)
    {
        _config = configProvider;
        _usageSequence = usageSequence;
        _rotations = rotations;
        _attackPowerWatch = unit.World.Watches.EveryFrame(() => unit.State.AttackPower.Value, AttackPowerChanged, unit.Body.Transform);
    }

    public override void Initialize() => AttackPowerChanged(Unit.State.AttackPower.Value);

    /// <summary>Called when the unit gets another manager.</summary>
    public void Dispose() => _attackPowerWatch.Dispose();

    public override void HandleEvent(string familyName, ButtonState state)
    {
        var active = SkillsManager.ActiveSkill;

        // Queued follow-ups are dropped when no skill runs.
        if (active is null) _followUps.Clear();
        if (IsQueued(familyName, state) || Unit.IsDyingOrDead()) return;
        if (active is null)
        {
            if (Unit.CanUseSkill) TryStart(familyName, state);
        }
        else if (_followUps.Count > 0)
        {
            // What can't start when its turn comes must not cost the player his next press.
            TryStartNext(familyName, active, state);
        }
        else if (!TryContinue(familyName, state, active) && !TryStartNext(familyName, active, state))
        {
            TryInterrupt(familyName, active, state);
        }
    }

    public override IActiveSkill? GetPreparedSkill()
    {
        var skills = SkillsManager.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (skills[i].Enabled && skills[i].IsAvailable())
                return skills[i];
        return null;
    }

    public override IActiveSkill? GetPreparedSkill(string familyName)
    {
        if (RotationOf(familyName) is not { Order: var models }) return null;
        for (var i = 0; i < models.Count; i++)
            if (SkillsManager.Get(models[i]) is var skill && IsReady(skill, familyName))
                return skill;
        return null;
    }

    private void TryStart(string familyName, ButtonState state)
    {
        if (RotationOf(familyName) is not { Order: var models } || IsCooling(familyName)) return;
        foreach (var model in models)
        {
            var skill = SkillsManager.Get(model);
            if (!skill.Enabled || !IsAnswer(skill.UseTrigger, familyName, state) || !skill.IsAvailable()) continue;
            StartSkill(skill);
            return;
        }
    }

    /// <summary>One cooling skill holds back its whole family, even if the hero does not have it any more.</summary>
    private bool IsCooling(string familyName)
    {
        if (RotationOf(familyName) is not { Order: var models }) return false;
        foreach (var model in models)
            if (SkillsManager.Get(model).Cooldown > 0)
                return true;
        return false;
    }

    private bool TryContinue(string familyName, ButtonState state, IActiveSkill active)
    {
        if (active.Family != familyName || !active.TryContinue(state)) return false;
        Respond(active, SkillResponseType.SuccessUsage);
        return true;
    }

    private bool TryStartNext(string familyName, IActiveSkill active, ButtonState state)
    {
        var candidates = _usageSequence.GetAvailableSkillsForSequence(active.Key);
        if (FindAsked(candidates, familyName, state) is not { } next) return false;
        _followUps.Add(new(next, candidates!));

        // The running skill may not have been started by this manager.
        Follow(active);
        return true;
    }

    /// <summary>Returns true for a button that has been pressed already while the skill runs.</summary>
    private bool IsQueued(string familyName, ButtonState state)
    {
        foreach (var asked in _followUps)
        {
            if (asked.Skill.Family != familyName) continue;
            asked.ButtonSince ??= state;
            return true;
        }

        return false;
    }

    private void TryInterrupt(string familyName, IActiveSkill active, ButtonState state)
    {
        var interrupters = _usageSequence.GetAvailableSkillsForInterruption(active.Key);
        if (FindAsked(interrupters, familyName, state, mustBeAvailable: true) is not { } next) return;
        active.Interrupt();
        StartSkill(next);
    }

    /// <summary>A tap may last as long as it likes while the hero has no skill that the button could be held for.</summary>
    private bool IsAnswer(ButtonState trigger, string familyName, ButtonState state) =>
        trigger == state || (trigger, state) == (ButtonState.RELEASE, ButtonState.HOLD) && !HasHold(familyName);

    private bool HasHold(string familyName)
    {
        var skills = SkillsManager.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (skills[i] is { Enabled: true, UseTrigger: ButtonState.HOLD } skill && skill.Family == familyName)
                return true;
        return false;
    }

    /// <summary>The first enabled skill whose family and trigger match the press. Those that take turns do so here, too.</summary>
    private IActiveSkill? FindAsked(
        IReadOnlyList<ActiveSkillModel>? models, string familyName, ButtonState state, bool mustBeAvailable = false)
    {
        if (models is null || mustBeAvailable && IsCooling(familyName)) return null;
        foreach (var model in RotationOf(familyName)?.InTurn(models) ?? models)
        {
            if (model.SkillFamily != familyName || !IsAnswer(model.UseButtonTrigger, familyName, state)) continue;
            if (SkillsManager.Get(model) is { Enabled: true } skill && (!mustBeAvailable || skill.IsAvailable())) return skill;
        }

        return null;
    }

    /// <summary>
    /// The first press that can start something does. Which of its skills that is gets decided only now: enemies have come near or got out
    /// of reach meanwhile.
    /// </summary>
    private void StartNext()
    {
        var asked = _followUps.Find(followUp => FindReady(followUp) is not null) ?? _followUps[0];
        var next = FindReady(asked) ?? asked.Skill;
        if (StartSkill(next) == SkillResponseType.SuccessUsage && asked.ButtonSince is { } state) HandleEvent(next.Family, state);
    }

    private IActiveSkill? FindReady(FollowUp asked) =>
        FindAsked(asked.Candidates, asked.Skill.Family, asked.Skill.UseTrigger, mustBeAvailable: true);

    private SkillResponseType StartSkill(IActiveSkill skill)
    {
        _followUps.Clear();

        // The hero may have died, or won, while a follow-up was queued.
        var isAvailable = Unit.IsActive && !Unit.IsDyingOrDead() && !IsCooling(skill.Family) && skill.IsAvailable();
        if (isAvailable)
        {
            // Subscribe first: the skill may end inside Use.
            Follow(skill);
            skill.Use();
        }

        var response = isAvailable && skill.Status != SkillStatus.Failed ? SkillResponseType.SuccessUsage : SkillResponseType.StartFailure;
        if (response == SkillResponseType.SuccessUsage) EndTurn(skill);
        Respond(skill, response);
        return response;
    }

    private void EndTurn(IActiveSkill skill)
    {
        var rotation = RotationOf(skill.Family);
        if (rotation?.Order.FirstOrDefault(model => SkillsManager.Get(model) == skill) is { } used) rotation.SkillExecuted(used);
    }

    private void Follow(IActiveSkill? skill)
    {
        if (_runningSkill is not null) _runningSkill.OnSetStatus -= SetStatus;
        _runningSkill = skill;
        if (skill is not null) skill.OnSetStatus += SetStatus;
    }

    private void SetStatus(SkillStatus status)
    {
        if (status == SkillStatus.Failed)
        {
            Follow(null);
            _followUps.Clear();
        }
        else if (status == SkillStatus.Success)
        {
            Follow(SkillsManager.ActiveSkill);
            if (_runningSkill is null && _followUps.Count > 0) StartNext();
        }
    }

    private void AttackPowerChanged(int power)
    {
        var isEnough = power >= _config.Get<AttackPowerSettings>().AttackPowerForUltimate;
        var response = isEnough ? SkillResponseType.Available : SkillResponseType.ErrorCondition;
        Send(new(FatalityFamilyName, static () => 0, 0, response));
    }

    private void Respond(IActiveSkill skill, SkillResponseType response) =>
        Send(new(skill.Family, () => skill.Cooldown, skill.CooldownDuration, response));

    private void Send(InvokedSkillResponse response) => Unit.Events.Fire(response.ToSignal());

    private SkillRotation? RotationOf(string familyName) =>
        _usageSequence.GetSequence(familyName) is { } sequence ? _rotations.Of(sequence) : null;

    /// <summary>A press that waits for the running skill to end.</summary>
    /// <param name="skill">The first that it may start.</param>
    /// <param name="candidates">All that may follow the running skill.</param>
    private sealed class FollowUp(IActiveSkill skill, IReadOnlyList<ActiveSkillModel> candidates)
    {
        public IActiveSkill Skill => skill;
        public IReadOnlyList<ActiveSkillModel> Candidates => candidates;

        /// <summary>What became of the button after the press: some skills differ for a tap and a hold.</summary>
        public ButtonState? ButtonSince { get; set; }
    }
}
