namespace Arena.Game.Combat.Reactions;

/// <summary>
/// What all reactions share. Listeners may end a reaction, or begin it anew, inside any of its changes:
/// whatever belongs to the older play then stops there.
/// </summary>
public abstract class UnitReaction<TData>(IUnit unit) : IUnitReaction where TData : UnitReactionData
{
    private readonly List<UnitAttribute> _held = [];
    private TData? _reactionData;
    private SkillScope? _scope;
    private SkillStatus _status;
    private bool _isCompleting;

    // Grows with every beginning and every end.
    private int _play;

    public event Action<SkillStatus>? SetState;

    public SkillStatus Status
    {
        get => _status;
        private set
        {
            if (_status == value) return;
            _status = value;
            SetState?.Invoke(value);
        }
    }

    /// <summary>False while completing, when the reaction requests the death itself.</summary>
    public bool HasDeathValidator => ValidatesDeath && !_isCompleting;

    protected IUnit Unit => unit;
    protected ICoroutineContainer CoroutineContainer { get; } = new CoroutineContainer(unit.World);

    /// <summary>Of the current play, or of the last one.</summary>
    protected TData Data => _reactionData!;

    /// <summary>For gravity, root motion and layer. Closes when the current play ends.</summary>
    protected SkillScope Scope => _scope ??= new(unit.World);

    protected virtual bool ValidatesDeath => false;

    /// <summary>Plays the last data again, if there is any.</summary>
    public void Begin() => Begin(_reactionData);

    public void Begin(UnitReactionData? data)
    {
        if (data is null) return;
        _reactionData = (TData)data;
        if (Status == SkillStatus.Running) Interrupt();
        StopRoutine();
        PreStart();
        _isCompleting = false;
        var play = ++_play;
        Status = SkillStatus.Running;
        ApplyAttributes(data.TemporaryAttributes, play);
        if (play == _play) Start();
    }

    public void Interrupt()
    {
        var play = ++_play;
        _isCompleting = false;
        StopRoutine();
        CloseScope();
        unit.Movement.ResetLook();
        if (!RemoveAttributes(play)) return;
        OnInterrupt();
        if (play == _play) Status = SkillStatus.Failed;
    }

    public void HideProcess() => Status = SkillStatus.Inactive;

    public virtual void PreInitialize(UnitReactionData data)
    {
    }

    public override string ToString() => $"Reaction: {GetType().Name} State: {Status}";

    protected void Complete()
    {
        var play = ++_play;
        _isCompleting = true;
        CloseScope();
        OnComplete();
        if (!RemoveAttributes(play)) return;
        _isCompleting = false;
        StopRoutine();
        Status = SkillStatus.Success;
    }

    /// <summary>The unit has this attribute until the reaction ends, unless it is released before.</summary>
    protected void Hold(UnitAttribute attribute)
    {
        _held.Add(attribute);
        unit.State.Attributes.Apply(attribute);
    }

    protected void Release(UnitAttribute attribute)
    {
        if (_held.Remove(attribute)) unit.State.Attributes.TryRemove(attribute);
    }

    protected virtual void StopRoutine() => CoroutineContainer.Stop();

    protected virtual void PreStart()
    {
    }

    protected abstract void Start();

    protected virtual void OnComplete()
    {
    }

    protected virtual void OnInterrupt()
    {
    }

    private void CloseScope()
    {
        _scope?.Close();
        _scope = null;
    }

    private void ApplyAttributes(IReadOnlyList<UnitAttribute> attributes, int play)
    {
        for (var i = 0; i < attributes.Count && play == _play; i++) Hold(attributes[i]);
    }

    /// <summary>False when another play has begun meanwhile: what is held then is its own.</summary>
    private bool RemoveAttributes(int play)
    {
        while (play == _play && _held.Count > 0) Release(_held[0]);
        return play == _play;
    }
}
