/*
 * Plays a skill by running a private copy of its graph as a coroutine. The constructor copies and
 * builds the graph; OnUse writes the variables of one use and starts the sequence, which completes
 * the skill when the graph ends. Interrupt replaces that sequence with a second routine over the
 * graph's interrupt chain, and EndInterruption closes it and marks the skill as failed.
 */
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Signals;
using static Arena.Game.Skills.Graphs.SkillContextUtility;

namespace Arena.Game.Skills.Graphs;

/// <summary>Runs its own copy of a graph. When it is interrupted it stays running until the graph's interrupt chain has ended.</summary>
public sealed class ContextBasedSkill : AbstractActiveSkill<ContextBasedSkillModel>
{
    private readonly SkillContext _context;
    private readonly ICoroutineContainer _interruptRoutine;
    private Vector2 _joystick;

    public ContextBasedSkill(
        IUnit unit, ContextBasedSkillModel data, IGameFeaturesConfiguration featuresConfiguration,
        IConfigProviderService configProviderService, IPoolsManager pools) : base(unit, data, configProviderService)
    {
        // Nodes keep run-time state in their own fields, so units must not share the model's
        // graph.
        _context = data.Context?.Copy() ?? throw new InvalidOperationException($"The skill '{data.Key}' has no graph.");
        _context.Pools = pools;
        _context.Build(this);
        _context.InterruptFailed += EndInterruption;
        _interruptRoutine = CreateRoutine();
        Body.OnUnitDestroyed += _ => _context.Stop();
        unit.Events.Subscribe<StickInputSignal>(ListenInput);
        SetVariable(UnitVariableKey, unit);
        SetVariable(UsageRangeVariableKey, data.UsageRange);
        SetVariable(AutoMoveToEnemyKey, featuresConfiguration.IsAutoMoveToEnemyEnabled);
    }

    public ISkillContext Context => _context;

    public override void Use()
    {
        // After a reset the chain of the last use may still be under way, and would end this one.
        if (Status != SkillStatus.Running) EndInterruption();
        base.Use();
    }

    public override bool TryContinue(ButtonState btnState)
    {
        SetVariable(SkillButtonVariableKey, btnState);
        return false;
    }

    public override void Interrupt()
    {
        if (Status != SkillStatus.Running) return;
        StopRoutine();
        _interruptRoutine.Start(InterruptSequence());
    }

    /// <summary>A graph has only the variables that it needs: others are not written.</summary>
    public void SetVariable<T>(string key, T value)
    {
        var variable = _context.GetVariable(key);
        // A missing key does nothing; a variable of another type goes through the untyped
        // SetValue.
        if (variable is GenericSharedVariable<T> typed) typed.Value = value;
        else variable?.SetValue(value);
    }

    protected override void OnUse()
    {
        _context.Scope = Scope;
        SpendAttackPower();
        RegisterAnimatorEvents();
        // Must come before the sequence starts, or the first nodes could read the values of the
        // previous use.
        InitSharedVariables();
        StartSkillSequence();
        InitSkillTarget();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return _context.OnUpdate();
        SkillComplete();
    }

    /// <summary>
    /// Stops the routine directly, since EndInterruption would mark a completed skill as failed.
    /// </summary>
    protected override void OnSkillComplete() => _interruptRoutine.Stop();

    protected override void OnInterrupt()
    {
        ClearFoundTargets();
        Status = SkillStatus.Failed;
    }

    protected override void AnimatorEventsListener(string eventName) => _context.HandleAnimatorEvent(eventName);

    private void SpendAttackPower()
    {
        // Scales by 100 and rounds down: 0.5 gives 50, 0.257 gives 25. Without a search config the
        // amount is 0 and nothing is spent.
        var amount = MathUtilities.ToInt(MathF.Floor((Data.SearchConfig?.RequiredEnergy ?? 0) * 100));
        if (amount > 0) Unit.State.SpendAttackPower(amount);
    }

    private void InitSharedVariables()
    {
        SetVariable(SkillButtonVariableKey, ButtonState.None);
        // A copy, so that later changes to FoundTargets don't alter the graph's list.
        SetVariable(EnemyTargetsKey, new List<IUnit>(FoundTargets));
        SetVariable(JoystickKey, _joystick);
    }

    private void InitSkillTarget() => TryInitTarget(FoundTargets.Count > 0 ? FoundTargets[0] : null);

    private void ListenInput(StickInputSignal signal) => SetVariable(JoystickKey, _joystick = signal.Direction);

    private IEnumerator InterruptSequence()
    {
        yield return _context.OnInterrupt();
        EndInterruption();
    }

    private void EndInterruption()
    {
        // The chain's end, InterruptFailed and Use all lead here. Stopping first lets a second
        // call find nothing playing, so OnInterrupt runs once.
        if (!_interruptRoutine.IsPlaying) return;
        _interruptRoutine.Stop();
        OnInterrupt();
    }
}
