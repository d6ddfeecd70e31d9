namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>Takes a container into the hand and lobs it at the target. One that is still in the hand at the end is destroyed.</summary>
public abstract class AbstractThrowSkill<TModel, TContainer>(IUnit unit, TModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<TModel>(unit, data, configProvider)
    where TModel : AbstractThrowSkillModel where TContainer : AbstractThrowableContainer
{
    private TContainer? _inHand;
    private IUnit? _unitTarget;

    protected virtual Transform Hand => Unit.Animator.GetBone(Bone.RightHand);

    protected virtual float Delay => 0;

    public override bool IsAvailable() => base.IsAvailable() && FoundTargets.Count > 0;

    protected override void OnUse()
    {
        _unitTarget = FirstFoundTarget;
        TryInitTarget(_unitTarget);
        RegisterAnimatorEvents();
        Scope.OnClose(RemoveProjectileInHand);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        TurnTo(_unitTarget);
        CreateProjectileInHand();
        if (Delay > 0) yield return Wait.Seconds(Delay);
        yield return StartTrigger(Data.ThrowTrigger);
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.THROW) return;

        var container = CreateProjectileInHand();
        _inHand = null;
        container.Throw(_unitTarget.IsAlive() ? _unitTarget.Body.Position : Body.Position + Body.Forward * Data.ThrowDistance);
    }

    /// <summary>Gives a new container what it needs when it breaks.</summary>
    protected abstract void Load(TContainer container);

    private TContainer CreateProjectileInHand()
    {
        if (_inHand.IsAlive()) return _inHand;

        _inHand = Unit.Weapons.InstanceEmptyTemplateInHand(Hand, Data.ThrowObject).Require<TContainer>();
        _inHand.Init(Data, Unit, _unitTarget.IsAlive() ? UnitUtils.DistanceBetweenCenters(Unit, _unitTarget) : 0);
        Load(_inHand);
        return _inHand;
    }

    private void RemoveProjectileInHand()
    {
        if (_inHand.IsAlive()) _inHand.Object.Destroy();
        _inHand = null;
    }
}
