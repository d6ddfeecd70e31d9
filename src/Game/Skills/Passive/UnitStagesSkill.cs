using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Skills.Passive;

/// <summary>
/// Takes a boss from stage to stage as its health falls. It waits until the boss is free; nobody can hurt him until he has changed.
/// </summary>
public sealed class UnitStagesSkill(IUnit unit, UnitStagesModel model) : AbstractPassiveSkill(unit, model)
{
    private const int NoStage = -1;

    private readonly CoroutineContainer _setStageRoutine = new(unit.World);
    private int _currentStageIndex = NoStage;

    private UnitStage? CurrentStage => _currentStageIndex == NoStage ? null : model.Stages[_currentStageIndex];

    private bool IsUnitFree =>
        Unit.CanUseSkill && Unit.CanMove && Unit.Movement.IsOnGround
        && !Unit.CombatManager.ActiveSkills.HasActive && !Unit.CombatManager.ReactionManager.HasActive;

    public override void HandleEvent(UnitEvent eventType)
    {
        if (eventType == UnitEvent.HealthChanged) HealthChanged(Unit.Health.Normalize);
    }

    protected override void EnableOnUnit()
    {
        _currentStageIndex = NoStage;
        HealthChanged(Unit.Health.Normalize);
        Unit.Weapons.Dropped += SetMovement;
    }

    protected override void DisableOnUnit()
    {
        _setStageRoutine.Stop();
        Unit.Weapons.Dropped -= SetMovement;
        DisableCurrentStage();
    }

    private void HealthChanged(float value)
    {
        if (_setStageRoutine.IsPlaying || Unit.IsDyingOrDead()) return;
        var index = GetStageForHealth(value);
        if (index == NoStage || index == _currentStageIndex) return;
        DisableCurrentStage();
        _currentStageIndex = index;
        _setStageRoutine.Start(EnableStage(model.Stages[index]));
    }

    private int GetStageForHealth(float value)
    {
        for (var i = 0; i < model.Stages.Count; i++)
            if (model.Stages[i].HealthBorders.IsBetween(value))
                return i;
        return NoStage;
    }

    /// <summary>Whatever stops it takes back what it has put on the unit.</summary>
    private IEnumerator EnableStage(UnitStage stage)
    {
        UnitUtils.MadeInvulnerable(Unit);
        try
        {
            while (!IsUnitFree) yield return null;
            if (_currentStageIndex > 0 && !stage.EnableStageAnimation.IsEmpty) yield return PlayStageAnimation(stage.EnableStageAnimation);
            Equip(stage);
        }
        finally
        {
            UnitUtils.MadeNonInvulnerable(Unit);
        }

        Unit.Movement.StopMove();
        Unit.CombatManager.ActiveSkills.Use(stage.TransitionSkill);
    }

    private IEnumerator PlayStageAnimation(AnimatorTriggerInfo animation)
    {
        Unit.State.Attributes.Apply(UnitAttributesUtility.Stunned);
        try
        {
            yield return Wait.Seconds(Unit.Animator.SetTrigger(animation));
        }
        finally
        {
            Unit.State.Attributes.Remove(UnitAttributesUtility.Stunned);
        }
    }

    private void Equip(UnitStage stage)
    {
        SetMovement();
        Unit.CombatManager.AddPack(stage.SkillsOnStage, stage.PassiveSkills, stage.CounterReactions);
    }

    private void DisableCurrentStage()
    {
        if (CurrentStage is { } stage) Unit.CombatManager.RemovePack(stage.SkillsOnStage, stage.PassiveSkills, stage.CounterReactions);
    }

    /// <summary>A weapon has brought styles of its own.</summary>
    private void SetMovement(WeaponController dropped) => SetMovement();

    private void SetMovement()
    {
        if (CurrentStage is not { } stage) return;
        var preset = Unit.Stats.Preset;
        var styles = stage.CustomMovement ?? new(preset.IdleStyle, preset.IdleSpecial, preset.MoveStyle);
        Unit.Animator.SetStyles(styles.IdleDefault, styles.IdleSpecial, styles.MoveStyle);
    }
}
