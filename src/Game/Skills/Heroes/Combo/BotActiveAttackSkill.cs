using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>
/// An enemy plays its combo to the end. It turns to its target only before the first blow, so the others can be stepped aside from.
/// </summary>
public sealed class BotActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel combo, IConfigProviderService configProvider)
    : ActiveAttackSkill(unit, data, combo, configProvider)
{
    private EnemyController? _enemy;

    protected override bool ContinuesByItself => true;

    private IUnit? Prey => (_enemy ??= Body.Transform.Object.Get<EnemyController>())?.UnitTarget;
    private bool IsTargetOnGround => Prey is { } target && target.IsAlive() && target.Movement.IsOnGround;

    public override bool IsAvailable() => IsTargetOnGround && base.IsAvailable();

    protected override void StartAttack()
    {
        if (!IsAttackPrepared)
        {
            Unit.World.Logger.Info(
                $"Can't start attack in state, index of attack {CurrentAttackIndex} combo {Combo}"
                + $" playerOnGround {IsTargetOnGround} canAttackInAir {IsTargetOnGround}");
            Interrupt();
            return;
        }

        if (Prey is { } target && target.IsAlive()) Unit.Movement.LookAtTarget(target.Body.Transform, ignoreState: true);
        StartSkillSequence();
    }

    protected override void Aim(DamageObject attack)
    {
    }
}
