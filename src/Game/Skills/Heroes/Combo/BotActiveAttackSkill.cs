namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>An enemy plays its whole combo. It turns to its target only before the first attack, so the rest can be sidestepped.</summary>
public sealed class BotActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel combo, IConfigProviderService configProvider)
    : ActiveAttackSkill(unit, data, combo, configProvider)
{
    private EnemyController? _enemy;

    private IUnit? UnitTarget => (_enemy ??= Body.Transform.Object.Get<EnemyController>())?.UnitTarget;

    public override bool IsAvailable() => CanAttackInAir() && base.IsAvailable();

    protected override void StartAttack()
    {
        if (!IsAttackPrepared)
        {
            Unit.World.Logger.Info(
                $"Can't start attack in state, index of attack {CurrentAttackIndex} combo {SelectedCombo}"
                + $" playerOnGround {CanAttackInAir()} canAttackInAir {CanAttackInAir()}");
            Interrupt();
            return;
        }

        if (UnitTarget is { } target && target.IsAlive())
            using (AllowTurning())
                Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: false);
        StartSkillSequence();
    }

    protected override void TryAutoContinueAttack() => ContinueAttack = true;

    /// <summary>Enemies attack only a target that stands on the ground.</summary>
    private bool CanAttackInAir() => UnitTarget is { } target && target.IsAlive() && target.Movement.IsOnGround;
}
