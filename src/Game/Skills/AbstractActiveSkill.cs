using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;
using Arena.Game.Units.Signals;

namespace Arena.Game.Skills;

/// <summary>
/// What all skills share: status, cooldown, targets, routines and hits. A skill begins in <see cref="OnUse"/>, acts in
/// <see cref="SkillSequence"/> and ends by <see cref="SkillComplete"/>, by an interruption or by an error. It changes units through
/// <see cref="Scope"/>, which undoes the changes however it ends.
/// </summary>
public abstract class AbstractActiveSkill<TModel> : IActiveSkill where TModel : ActiveSkillModel
{
    private readonly List<ICoroutineContainer> _routines = [];
    private readonly ICoroutineContainer _skillCoroutine;
    private readonly List<IUnit> _foundTargets = [];
    private IUnitSearcher? _unitSearcher;
    private SkillStateMachine? _states;
    private ScopeHold _animatorEvents;
    private SkillStatus _status;
    private double _nextUsageTime = double.MinValue;
    private int _seriesCount;

    protected AbstractActiveSkill(IUnit unit, TModel data, IConfigProviderService configProvider)
    {
        Unit = unit;
        Body = unit.Body;
        Data = data;
        ConfigProvider = configProvider;
        Key = data.SkillName;
        BreakPriority = Priority = data.BreakPriority;
        Scope = new(unit.World);
        Scope.Close();
        _skillCoroutine = CreateRoutine();
        Body.OnUnitDestroyed += Abandon;
    }

    public event Action<SkillStatus>? OnSetStatus;

    public string Id { get; set; } = "";
    public string Key { get; }
    public bool IsRange => Data.IsRange;
    public string Family => Data.SkillFamily;
    public bool Enabled { get; set; }
    public ButtonState UseTrigger => Data.UseButtonTrigger;
    public virtual float CooldownDuration => Data.Cooldown;
    public virtual Vector2 UsageRange => Data.UsageRange;
    public IUnit Owner => Unit;
    public ISkillTarget? Target { get; protected set; }
    public IConfigProviderService ConfigProvider { get; }
    public int Priority { get; protected set; }

    public SkillStatus Status
    {
        get => _status;
        protected set
        {
            ChangeStatus(value);
            TellStatus(value);
        }
    }

    public float Cooldown
    {
        get => (float)Math.Max(_nextUsageTime - Now, 0);
        protected set => _nextUsageTime = Now + value;
    }

    protected IUnit Unit { get; }
    protected IUnitBody Body { get; }
    protected TModel Data { get; }
    protected int BreakPriority { get; }

    /// <summary>The cooldown after a use that does not end an attack series.</summary>
    protected float CooldownSeriesDuration => Data.CooldownInAttacksSeries;

    /// <summary>Held exactly while the skill is running.</summary>
    protected static UnitAttribute UseSkillAttribute => UnitAttributesUtility.UsingSkill;

    /// <summary>Of the current use. Closed whenever the skill is not running.</summary>
    protected SkillScope Scope { get; private set; }

    /// <summary>Its last state is left when the scope closes, and an error in a state fails the skill.</summary>
    protected SkillStateMachine States => _states ??= CreateStates();

    /// <summary>The units of the last search whose count was in range. Empty once the skill has ended.</summary>
    protected IReadOnlyList<IUnit> FoundTargets => _foundTargets;

    protected IUnit? FirstFoundTarget => _foundTargets.Count > 0 ? _foundTargets[0] : null;

    protected IUnitSearcher UnitSearcher => _unitSearcher ??= Data.SearchConfig is { } search
        ? new UnitSearcher(Unit, search, ConfigProvider.Get<TargetsSearchConfig>())
        : new MockUnitSearcher();

    protected double Now => Unit.World.Clock.Time;

    public virtual bool IsAvailable() => Cooldown == 0 && UnitSearcher.CanSearch && IsTargetsFound();

    public virtual void Use()
    {
        if (Status == SkillStatus.Running) return;
        IsTargetsFound();
        Unit.Movement.StopMove();
        StopRoutine();
        Unit.Animator.HandleAction("UseSkill");
        _seriesCount++;
        Status = SkillStatus.Running;
        StartCooldown();
        try
        {
            OnUse();
        }
        catch
        {
            Interrupt();
            throw;
        }

        if (Unit.Team == UnitType.Player) Unit.Events.Fire(new SkillStartSignal(this));
    }

    public virtual bool TryContinue(ButtonState btnState) => false;

    public virtual void Interrupt()
    {
        if (Status != SkillStatus.Running) return;
        LetGo();
        StopRoutine();
        _seriesCount = 0;
        ChangeStatus(SkillStatus.Failed);
        OnInterrupt();
        TellStatus(SkillStatus.Failed);
    }

    public bool TryInterrupt(int priority)
    {
        if (Status != SkillStatus.Running || BreakPriority > priority) return false;
        Interrupt();
        return true;
    }

    public virtual void Reset()
    {
        Interrupt();
        Status = SkillStatus.Inactive;
        Cooldown = 0;
        _seriesCount = 0;
    }

    public DamageObject ConstructDamage(DamageObject baseDamage)
    {
        var damage = new DamageObject(baseDamage);
        damage.TemporaryData.Inflictor = Unit;
        damage.TemporaryData.Priority = BreakPriority;
        damage.TemporaryData.Skill = this;
        return damage;
    }

    /// <summary>The skill runs and its cooldown counts already.</summary>
    protected abstract void OnUse();

    protected abstract IEnumerator SkillSequence();

    /// <summary>The scope has closed already.</summary>
    protected virtual void OnSkillComplete()
    {
    }

    /// <summary>The scope has closed already. Not called when the unit is destroyed.</summary>
    protected virtual void OnInterrupt()
    {
    }

    /// <summary>The skill has done its work. Status listeners are called last, after the clean-up.</summary>
    protected void SkillComplete()
    {
        if (Status != SkillStatus.Running) return;
        ChangeStatus(SkillStatus.Success);
        LetGo();
        OnSkillComplete();
        StopRoutine();
        TellStatus(SkillStatus.Success);
    }

    /// <summary>For a routine that outlives the scope. It ends with the unit, or when the skill stops it.</summary>
    protected ICoroutineContainer CreateRoutine()
    {
        var routine = new CoroutineContainer(Unit.World);
        routine.OnFail += Interrupt;
        _routines.Add(routine);
        return routine;
    }

    protected void StartSkillSequence() => RunSkillRoutine(SkillSequence());

    /// <summary>In place of whatever the skill was doing.</summary>
    protected void RunSkillRoutine(IEnumerator routine) => _skillCoroutine.Start(routine);

    protected virtual void StopRoutine() => _skillCoroutine.Stop();

    /// <summary>
    /// Using a skill roots the unit. While this is held, turns that respect the unit's state ask only about the rest of it.
    /// </summary>
    protected ScopeHold AllowTurning() => Scope.Hold(Unit, UnitAttributesUtility.ForceMoving);

    /// <summary>Plays an animation to its end.</summary>
    protected IEnumerator StartTrigger(AnimatorTriggerInfo trigger)
    {
        yield return Wait.Seconds(Unit.Animator.SetTrigger(trigger));
    }

    /// <summary>Until the scope closes.</summary>
    protected virtual void RegisterAnimatorEvents()
    {
        if (!_animatorEvents.IsActive) _animatorEvents = Scope.Listen(Unit, AnimatorEventsListener);
    }

    protected virtual void UnregisterAnimatorEvents() => _animatorEvents.Release();

    protected virtual void AnimatorEventsListener(string eventName)
    {
    }

    protected bool IsTargetsFound()
    {
        if (!TryFindTargets()) return false;
        return _foundTargets.Count > 0 ? Data.SearchConfig!.AllowUnitsInSearchArea : UnitSearcher.AvailableWithoutTargets;
    }

    /// <summary>This very unit is among those that the skill finds now.</summary>
    protected bool IsTargetCorrect(IUnit unit) =>
        TryFindTargets() && Data.SearchConfig!.AllowUnitsInSearchArea && _foundTargets.Contains(unit);

    /// <summary>At once, whatever the unit is doing.</summary>
    protected void TurnTo(IUnit? target)
    {
        if (target.IsAlive()) Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
    }

    /// <summary>With null the skill aims straight ahead.</summary>
    protected void TryInitTarget(IUnit? target) => Target = target.IsAlive() ? new UnitSkillTarget(target) : new EmptySkillTarget(Unit);

    /// <summary>Calls <see cref="FinalizeAttack"/> if one of the units has no health left.</summary>
    protected void TryFinalizeAttack(IReadOnlyList<IUnit> hitUnits)
    {
        if (HasDeadUnits(hitUnits)) FinalizeAttack();
    }

    protected virtual void FinalizeAttack()
    {
    }

    protected static bool HasDeadUnits(IReadOnlyList<IUnit> hitUnits)
    {
        for (var i = 0; i < hitUnits.Count; i++)
            if (hitUnits[i].IsAlive() && hitUnits[i].Health.Normalize <= 0)
                return true;
        return false;
    }

    protected void ClearFoundTargets() => _foundTargets.Clear();

    private bool TryFindTargets()
    {
        if (Data.SearchConfig is not { TargetsCount: var wanted }) return false;
        var units = UnitSearcher.GetUnits();
        if (units.Count < wanted.X || units.Count > wanted.Y) return false;
        _foundTargets.Clear();
        _foundTargets.AddRange(units);
        return true;
    }

    private void StartCooldown()
    {
        var isSeriesOver = _seriesCount >= Data.AttackSeriesCount;
        if (isSeriesOver) _seriesCount = 0;
        Cooldown = isSeriesOver ? CooldownDuration : CooldownSeriesDuration;
    }

    private void LetGo()
    {
        Unit.Movement.ResetLook();
        _foundTargets.Clear();
    }

    private void ChangeStatus(SkillStatus status)
    {
        var wasRunning = _status == SkillStatus.Running;
        _status = status;
        if (status != SkillStatus.Running) Scope.Close();
        else if (!wasRunning) OpenScope();
    }

    private void OpenScope()
    {
        Scope = new(Unit.World);
        Scope.Failed += Interrupt;
        Scope.Hold(Unit, UseSkillAttribute);
        Scope.OnClose(LeaveState);
    }

    private SkillStateMachine CreateStates()
    {
        var states = new SkillStateMachine(Unit);
        states.Failed += Interrupt;
        return states;
    }

    private void LeaveState()
    {
        if (_status == SkillStatus.Success) _states?.Exit();
        else _states?.Interrupt();
    }

    private void TellStatus(SkillStatus status)
    {
        var hasEnded = status is SkillStatus.Success or SkillStatus.Failed;
        if (hasEnded && Unit.Health.Normalize <= 0) Unit.DeathHandler.RequestDeath(waitForSkillComplete: false);
        OnSetStatus?.Invoke(status);
    }

    /// <summary>The unit was destroyed: other units are released, and those who wait for the skill hear of its end.</summary>
    private void Abandon(IUnit unit)
    {
        foreach (var routine in _routines) routine.Stop();
        if (_status != SkillStatus.Running) return;
        ChangeStatus(SkillStatus.Failed);
        OnSetStatus?.Invoke(_status);
    }
}
