using Arena.Game.Units.Movement;
using static Arena.Game.Skills.Heroes.Evade.EvadeSkillModel;

namespace Arena.Game.Skills.Heroes.Evade;

/// <summary>A dodge, during which nothing can touch the unit. One straight ahead may slide under an enemy and take his legs away.</summary>
public abstract class AbstractEvadeSkill : AbstractActiveSkill<EvadeSkillModel>
{
    private const int FramesForTheStick = 2;

    private readonly ICoroutineContainer _movementSequence;
    private EvadeDirection _direction;
    private Vector3 _evadeDirection;
    private IUnit? _selectedTarget;
    private int _evasions;
    private bool _isInAir;

    protected AbstractEvadeSkill(IUnit unit, EvadeSkillModel data, IConfigProviderService configProvider) : base(unit, data, configProvider)
    {
        _movementSequence = CreateRoutine();
        TryInitTarget(null);
    }

    private bool IsSlide => _direction == EvadeDirection.Forward && _selectedTarget is not null;

    private AnimatorTriggerInfo Animation
    {
        get
        {
            if (IsSlide) return Data.ForwardEvadeTargetAnimation;
            var pack = _isInAir ? Data.AirAnimations : Data.GroundedAnimations;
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
        if (Data.EvadeType == EvasionType.Random && !TryChooseAtRandom()) SkillComplete();
        else StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StartEvasion();
        Body.Gravity = false;

        // Through whoever stands in the way: a crowd is what an evade leads out of.
        UnitUtils.UseSkillLayer(Body);
        if (Data.EvadeType == EvasionType.InputDirectionBased)
        {
            // Who presses the button and the stick together rarely does so in the same frame.
            for (var frame = 0; frame < FramesForTheStick; frame++) yield return null;
            ChooseByInput();
        }

        if (IsSlide) yield return PrepareSlide(_selectedTarget!, Data.ForwardEvadeTargetReaction!);
        yield return StartTrigger(Animation);
        SkillComplete();
    }

    protected override void StopRoutine()
    {
        base.StopRoutine();
        StopMovement();
    }

    protected override void OnSkillComplete() => CleanUp();
    protected override void OnInterrupt() => CleanUp();

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.START_EVASION:
                StartEvasion();
                break;
            case AnimatorEventsConfig.STOP_EVASION:
                SkillComplete();
                break;
            case AnimatorEventsConfig.START_MOVE when Data.MoveSpeed > 0:
                _movementSequence.Start(Move(_evadeDirection * Data.MoveSpeed));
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
        return canSlide && Unit.World.Random.Range(0f, 1f) <= Data.ForwardEvadeChance ? FoundTargets[0] : null;
    }

    /// <summary>The clips go four ways and the stick all of them: the body turns by the difference.</summary>
    private void ChooseByInput()
    {
        var input = Unit.Input.Direction.Flat();
        _direction = Data.AngleEvasions.Find(entry => entry.Angle.IsBetween(AngleOf(input)))?.Direction ?? EvadeDirection.Forward;
        _evadeDirection = input.NormalizedOrZero();
        Unit.Movement.LookAtTarget(Body.Position + FacingFor(_evadeDirection), ignoreState: true);
    }

    private float AngleOf(Vector3 input) => Vectors.Angle(input, Body.Forward.Flat()) * (input.X < 0 ? -1 : 1);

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

    /// <summary>The target takes the hit as it is: it is no blow of the unit's.</summary>
    private IEnumerator PrepareSlide(IUnit target, DamageObject reaction)
    {
        UnitUtils.UseSkillLayer(target.Body);
        Unit.Movement.LookAtTarget(target.Body.Transform, ignoreState: true);
        target.Movement.StopMove();
        yield return null;
        target.CombatManager.TakeHit(ConstructDamage(reaction));
        yield return null;
    }

    private IEnumerator Move(Vector3 velocity)
    {
        while (Status == SkillStatus.Running)
        {
            Body.Move(velocity * Unit.World.Clock.DeltaTime);
            if (_selectedTarget.IsAlive()) _selectedTarget.Movement.StopMove();
            yield return null;
        }
    }

    private void StopMovement()
    {
        if (!_movementSequence.IsPlaying) return;
        _movementSequence.Stop();
        _isInAir = !Unit.Movement.IsOnGround;
        if (_isInAir) Unit.CombatManager.StartReactions(new GravityLandReactionData());
    }

    private void StartEvasion()
    {
        _evasions++;
        Unit.State.Attributes.Apply(UnitAttributesUtility.Evading);
    }

    /// <summary>Takes back what the evade itself has put on the unit, and no more.</summary>
    private void CleanUp()
    {
        for (; _evasions > 0; _evasions--) Unit.State.Attributes.Remove(UnitAttributesUtility.Evading);
        if (_selectedTarget.IsAlive()) UnitUtils.RestoreLayer(_selectedTarget);
        _selectedTarget = null;
        Body.Gravity = true;
        Unit.Movement.DisableRootMotion = false;
        UnregisterAnimatorEvents();
        UnitUtils.RestoreLayer(Unit);
    }
}
