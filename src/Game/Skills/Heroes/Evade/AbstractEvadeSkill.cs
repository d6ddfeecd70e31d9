/*
 * Runs one evade from choice to clean-up. OnUse picks a possible slide target first, then the
 * direction, because the random choice reads that target; SkillSequence then sets up the
 * protection and plays the chosen clip. Events of that clip start and stop the movement and can
 * end the skill before the sequence does. Completion and interruption both go through CleanUp,
 * which stops the movement and forgets the target.
 */
using Arena.Game.Units.Movement;
using static Arena.Game.Skills.Heroes.Evade.EvadeSkillModel;

namespace Arena.Game.Skills.Heroes.Evade;

/// <summary>A dodge, during which nothing can touch the unit. One straight ahead may slide under an enemy and take his legs away.</summary>
public abstract class AbstractEvadeSkill : AbstractActiveSkill<EvadeSkillModel>
{
    /// <summary>Between the bodies.</summary>
    private const float LegReach = 0.25f;

    private ScopeHold _movementSequence;
    private EvadeDirection _direction;
    private Vector3 _evadeDirection;
    /// <summary>
    /// Set only when a slide was possible and the draw allowed it, but it becomes a slide only if
    /// the direction is forward too.
    /// </summary>
    private IUnit? _selectedTarget;
    private bool _isInAir;
    /// <summary>
    /// Guards StopMovement, so that the hold is released and the landing reaction begun once per
    /// movement.
    /// </summary>
    private bool _isMoving;

    protected AbstractEvadeSkill(IUnit unit, EvadeSkillModel data, IConfigProviderService configProvider) : base(unit, data, configProvider)
        => TryInitTarget(null);

    private bool IsSlide => _direction == EvadeDirection.Forward && _selectedTarget is not null;

    private AnimatorTriggerInfo Animation
    {
        get
        {
            if (IsSlide) return Data.ForwardEvadeTargetAnimation;
            var pack = _isInAir ? Data.AirAnimations : Data.GroundedAnimations;
            // By stick, the clip comes from the first entry with the chosen direction, not from
            // the band that matched: two bands for Left both play the first one's clip. A missing
            // entry or clip falls back to the forward one.
            if (Data.EvadeType == EvasionType.Random) return pack.Get(_direction);
            var config = Data.AngleEvasions.Find(entry => entry.Direction == _direction);
            return (_isInAir ? config?.AirAnimation : config?.GroundAnimation) ?? pack.ForwardEvadeAnimation;
        }
    }

    protected override void OnUse()
    {
        _isInAir = false;
        _selectedTarget = SelectTarget();
        RegisterAnimatorEvents();
        if (Data.EvadeType == EvasionType.InputDirectionBased) ChooseByInput();
        // With nowhere to go the skill completes at once and the sequence never starts.
        if (Data.EvadeType == EvasionType.Random && !TryChooseAtRandom()) SkillComplete();
        else StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        Scope.Hold(Unit, UnitAttributesUtility.Evading);
        Scope.SuspendGravity(Unit);
        if (IsSlide || Data.PassesThroughUnits) Scope.PassThroughUnits(Unit);
        if (IsSlide) PrepareSlide(_selectedTarget!, Data.ForwardEvadeTargetReaction!);
        yield return StartTrigger(Animation);
        SkillComplete();
    }

    protected override void OnSkillComplete() => CleanUp();
    protected override void OnInterrupt() => CleanUp();

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.START_EVASION:
                Scope.Hold(Unit, UnitAttributesUtility.Evading);
                break;
            case AnimatorEventsConfig.STOP_EVASION:
                // Protection ends here even if the clip has frames left, and the skill completes
                // without waiting for StartTrigger.
                UnitUtils.MadeNonInvulnerable(Unit);
                SkillComplete();
                break;
            case AnimatorEventsConfig.START_MOVE:
                StartMovement();
                break;
            case AnimatorEventsConfig.STOP_MOVE:
                if (Unit.Movement.IsOnGround) Unit.Animator.ShowDustEffectLand();
                StopMovement();
                break;
        }
    }

    private IUnit? SelectTarget()
    {
        var canSlide = Data.ForwardEvadeTargetReaction is not null && FoundTargets.Count > 0 && Unit.Movement.IsOnGround;
        // The draw happens only if a slide is possible, so other evades take no random number
        // here. A chance of 1 passes every draw.
        return canSlide && Unit.World.Random.Range(0f, 1f) <= Data.ForwardEvadeChance ? FoundTargets[0] : null;
    }

    private void ChooseByInput()
    {
        var input = Unit.Input.Direction.Flat();
        // Without a matching band the direction is forward, yet the body still moves where the
        // stick points. A centred stick gives a zero vector and so no movement.
        _direction = Data.AngleEvasions.Find(entry => entry.Angle.IsBetween(AngleOf(input)))?.Direction ?? EvadeDirection.Forward;
        _evadeDirection = input.NormalizedOrZero();
        if (Data.TurnsToStick) Unit.Movement.LookAtTarget(Body.Position + FacingFor(_evadeDirection), ignoreState: true);
    }

    /// <summary>
    /// The sign comes from the world's X axis, not from the body's side: 90 degrees off with X at
    /// -1 gives -90, and with X at 0 it stays positive.
    /// </summary>
    private float AngleOf(Vector3 input) => Vectors.Angle(input, Body.Forward.Flat()) * (input.X < 0 ? -1 : 1);

    /// <summary>
    /// Turns the way into the facing for which the chosen clip leads along it. For Left, way (-1,
    /// 0, 0) gives facing (0, 0, 1), whose left is that way again.
    /// </summary>
    private Vector3 FacingFor(Vector3 way) => _direction switch
    {
        EvadeDirection.Back => -way,
        EvadeDirection.Left => new(way.Z, 0, -way.X),
        EvadeDirection.Right => new(-way.Z, 0, way.X),
        _ => way,
    };

    /// <summary>False when there is no way to go.</summary>
    private bool TryChooseAtRandom()
    {
        if (_selectedTarget is null && Data.RandomDirections.Count == 0) return false;
        // A slide target overrules the listed directions, so a slide works even with an empty
        // list.
        _direction = _selectedTarget is null ? Unit.World.Random.Pick(Data.RandomDirections) : EvadeDirection.Forward;
        var body = Body.Transform;
        _evadeDirection = _direction switch
        {
            EvadeDirection.Back => -body.Forward,
            EvadeDirection.Left => -body.Right,
            EvadeDirection.Right => body.Right,
            _ => body.Forward,
        };
        return true;
    }

    private void PrepareSlide(IUnit target, DamageObject reaction)
    {
        Scope.PassThroughUnits(target);
        Unit.Movement.LookAtTarget(target.Body.Transform, ignoreState: true);
        target.Movement.StopMove();
        // Read after the turn, so that the slide leads at the target and not along the way chosen
        // earlier.
        _evadeDirection = Body.Forward;
        Scope.Run(TakeLegsAway(target, reaction));
    }

    /// <summary>The hit goes straight to the target, past the unit's damage senders.</summary>
    private IEnumerator TakeLegsAway(IUnit target, DamageObject reaction)
    {
        // Waits at least one frame before the first check, even if the bodies already touch. A
        // target that dies on the way takes no hit.
        do yield return null;
        while (target.IsAlive() && UnitUtils.DistanceBetweenColliders(Unit, target) > LegReach);
        if (target.IsAlive()) target.CombatManager.TakeHit(ConstructDamage(reaction));
    }

    private void StartMovement()
    {
        // A second start event replaces the running movement; otherwise two routines would add
        // their speeds.
        StopMovement();
        if (Data.MoveSpeed <= 0) return;
        _isMoving = true;
        _movementSequence = Scope.Run(Move(_evadeDirection * Data.MoveSpeed));
    }

    private IEnumerator Move(Vector3 velocity)
    {
        while (Status == SkillStatus.Running)
        {
            Body.Move(velocity * Unit.World.Clock.DeltaTime);
            // Repeated each frame so that the target can't walk off in between. This holds for a
            // target of an evade that isn't a slide too.
            if (_selectedTarget.IsAlive()) _selectedTarget.Movement.StopMove();
            yield return null;
        }
    }

    /// <summary>
    /// Called by the clip's event, by a new start and by CleanUp, so it must bear repeated calls.
    /// Whoever ends the movement in the air begins the landing reaction.
    /// </summary>
    private void StopMovement()
    {
        if (!_isMoving) return;
        _isMoving = false;
        _movementSequence.Release();
        _isInAir = !Unit.Movement.IsOnGround;
        if (_isInAir) Unit.CombatManager.StartReactions(new GravityLandReactionData());
    }

    private void CleanUp()
    {
        StopMovement();
        _selectedTarget = null;

        // Outside the scope on purpose: an evade also ends protection that came from elsewhere, such as that after a revival.
        UnitUtils.MadeNonInvulnerable(Unit);
    }
}
