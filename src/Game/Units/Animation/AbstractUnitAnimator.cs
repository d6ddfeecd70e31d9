/*
 * Gives the game one handle on a skin: movement values, root motion, positions and idle styles all
 * pass through the animator on the same object. OnCreated finds the unit among the parents and
 * hooks up the clip callbacks. OnEnabled starts the idle watch, subscribes to damage and records
 * the visible renderers; OnDisabled ends the watch and the subscription. The animator and the idle
 * watcher are created on first use, so neither depends on OnCreated having run.
 */
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Signals;

namespace Arena.Game.Units.Animation;

/// <summary>Sits on the root of a skin beside its animator. A skin in a lobby has no unit.</summary>
public abstract partial class AbstractUnitAnimator : Component, IUnitAnimator
{
    /// <summary>
    /// A speed read back can differ from the one last set by up to this much, because Change drops
    /// smaller steps.
    /// </summary>
    private const float SmallestChange = 0.01f;
    private const float FootHeight = 0.13f;

    private Animator? _animator;
    private IUnit? _unit;
    private SpecialIdle? _specialIdle;
    /// <summary>
    /// This and the pools stay null until Construct is called, so it has to run before either is
    /// used.
    /// </summary>
    private IEffectsPoolsManger _effects = null!;
    private IPoolsManager _pools = null!;

    public required UnitAnimatorPreset Preset { get; init; }

    /// <summary>Seconds without an action before the special idle starts.</summary>
    public float SwitchToSpecialIdleDelay { get; init; } = 2;

    /// <summary>Extra seconds before the next special idle may start.</summary>
    public float InSpecialIdleDuration { get; init; } = 2;

    public bool IsExist => this.IsAlive();
    public Transform SkinTransform => Transform;

    public float MovementSpeed
    {
        get => GetAnimatorFloat(AnimatorUtility.MovementSpeed);
        set => Change(AnimatorUtility.MovementSpeed, value);
    }

    public float MovementSpeedCorrector
    {
        get => GetAnimatorFloat(AnimatorUtility.MovementSpeedCorrector);
        set => Change(AnimatorUtility.MovementSpeedCorrector, value);
    }

    public Vector2 MovementDirection
    {
        get => new(GetAnimatorFloat(AnimatorUtility.MoveSideName), GetAnimatorFloat(AnimatorUtility.MoveForward));
        // Written without the threshold that Change applies, so even the smallest step reaches the
        // animator.
        set
        {
            SetAnimatorFloat(AnimatorUtility.MoveSideName, value.X);
            SetAnimatorFloat(AnimatorUtility.MoveForward, value.Y);
        }
    }

    /// <summary>
    /// Shares its parameter with the X of MovementDirection: setting either overwrites the other,
    /// and the last write wins.
    /// </summary>
    public float TurnSpeed
    {
        get => GetAnimatorFloat(AnimatorUtility.MoveSideName);
        set => SetAnimatorFloat(AnimatorUtility.MoveSideName, value);
    }

    public bool ApplyRootMotion
    {
        get => Animator.ApplyRootMotion;
        set => Animator.ApplyRootMotion = value;
    }

    /// <summary>
    /// The height grows with the skin: at a vertical scale of 2 the point lies 0.26 above the root.
    /// </summary>
    public Vector3 FootPosition => Transform.Position + Vector3.UnitY * (FootHeight * Transform.Scale.Y);
    public Vector3 RootPosition => Transform.Position;
    public Vector3 DeltaPosition => Animator.DeltaPosition;

    /// <summary>
    /// SpecialIdle asks this before each start. The preset's condition is evaluated only once
    /// IsAlive holds.
    /// </summary>
    internal bool CanFidget => _unit.IsAlive() && Preset.CanStartIdleAnimation.IsPassed(_unit);
    /// <summary>
    /// Read when the special clip ends, to decide whether the normal idle may be played again.
    /// </summary>
    internal bool IsUsingSkill => _unit.IsAlive() && _unit.CombatManager.ActiveSkills.HasActive;

    protected Animator Animator => _animator ??= FindAnimator();
    private SpecialIdle SpecialIdle => _specialIdle ??= new(this);

    public void Construct(IEffectsPoolsManger effects, IPoolsManager pools) => (_effects, _pools) = (effects, pools);

    public void HandleAction(string actionName) => SpecialIdle.NoticeAction();
    public void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status) => SpecialIdle.NoticeAction();

    /// <summary>No special idle starts until the skin is enabled again.</summary>
    public void DisableIdleExecutor() => SpecialIdle.StopWatching();

    public void SetAnimatorBool(string parameter, bool value) => Animator.Parameters.SetBoolean(parameter, value);
    public void SetAnimatorFloat(string parameter, float value) => Animator.Parameters.SetFloat(parameter, value);
    public void SetAnimatorFloat(int parameter, float value) => Animator.Parameters.SetFloat(parameter, value);
    public float GetAnimatorFloat(string parameter) => Animator.Parameters.GetFloat(parameter);
    public float GetAnimatorFloat(int parameter) => Animator.Parameters.GetFloat(parameter);

    public void SetStyles(int idle, int idleSpecial, int move)
    {
        // Both styles are remembered so that a cancelled special idle can go back to the normal
        // one. Only the normal index is written to the animator now.
        SpecialIdle.SetStyles(idle, idleSpecial);
        SetIdleStyle(idle);
        Animator.Parameters.SetInteger(AnimatorUtility.MoveStyleTrigger, move);
    }

    /// <summary>
    /// Writes the index alone; PlayIdle is what sets the trigger.
    /// </summary>
    internal void SetIdleStyle(int idle) => Animator.Parameters.SetInteger(AnimatorUtility.IdleStyleTriggerIndex, idle);

    protected override void OnCreated()
    {
        _unit = Object.GetInParents<IUnit>();
        ListenToClips();
    }

    protected override void OnEnabled()
    {
        SpecialIdle.Watch();
        _unit?.Events.Subscribe<TakeDamageSignal>(DamageTaken);
        RememberRenderers();
    }

    protected override void OnDisabled()
    {
        DisableIdleExecutor();
        // Stopping the watch does not end a special idle that is already playing, as that runs in
        // its own routine. Cancel stops it and puts the normal style index back.
        SpecialIdle.Cancel();
        _unit?.Events.Unsubscribe<TakeDamageSignal>(DamageTaken);
    }

    private void DamageTaken(TakeDamageSignal hit)
    {
        // Hits that do not interrupt leave the idle timer and a running special idle alone.
        if (hit.IsInterrupt) HandleAction("TakeHit");
    }

    /// <summary>Skips the tiny changes that most frames bring.</summary>
    private void Change(int parameter, float value)
    {
        // Compares with the animator's value, not the last one asked for, so slow drift still gets
        // through: from 0.5, a step to 0.505 is skipped, but 0.515 is written.
        if (MathF.Abs(value - GetAnimatorFloat(parameter)) > SmallestChange) SetAnimatorFloat(parameter, value);
    }

    private Animator FindAnimator()
    {
        var animator = Object.Require<Animator>();
        // A parameter must be written by name once before it can be written by id.
        animator.Parameters.SetFloat(AnimatorNames.MovementSpeed, 0);
        return animator;
    }
}
