using System.Diagnostics.CodeAnalysis;
using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Skills.Passive;

/// <summary>
/// Takes a boss from stage to stage as its health falls. A switch waits until he is free; he is invulnerable meanwhile.
/// </summary>
public sealed class UnitStagesSkill(IUnit unit, UnitStagesModel model) : AbstractPassiveSkill(unit, model)
{
    private const int NoStage = -1;

    private readonly CoroutineContainer _setStageRoutine = new(unit.World);
    private int _currentStageIndex = NoStage;

    public UnitStagesModel StagesModel => model;

    private UnitStage? CurrentStage => CanOperateWithStage(_currentStageIndex) ? model.Stages[_currentStageIndex] : null;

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
        Unit.Weapons.Dropped += WeaponDropped;
    }

    protected override void DisableOnUnit()
    {
        Unit.Weapons.Dropped -= WeaponDropped;
        DisableCurrentStage();
    }

    public void HealthChanged(float value)
    {
        if (_setStageRoutine.IsPlaying || Unit.IsDyingOrDead()) return;
        var index = GetStageForHealth(value);
        if (!CanEnableStage(index)) return;
        DisableCurrentStage();
        EnableStage(index.Value);
    }

    /// <summary>The index of the first stage whose band holds this normalised health; null if there is none.</summary>
    public int? GetStageForHealth(float value)
    {
        for (var i = 0; i < model.Stages.Count; i++)
            if (model.Stages[i].HealthBorders.IsBetween(value))
                return i;
        return null;
    }

    public bool CanEnableStage([NotNullWhen(true)] int? index) => index is { } stage && IsStageExist(stage) && stage != _currentStageIndex;
    public bool CanOperateWithStage(int index) => IsStageExist(index);
    public bool IsStageExist(int index) => index >= 0 && index < model.Stages.Count;

    /// <summary>Starts the switch. The caller disables the current stage first.</summary>
    public void EnableStage(int index)
    {
        _currentStageIndex = index;
        _setStageRoutine.Start(SwitchTo(model.Stages[index]));
    }

    public void DisableCurrentStage()
    {
        _setStageRoutine.Stop();
        if (CurrentStage is { } stage) Unit.CombatManager.RemovePack(stage.SkillsOnStage, stage.PassiveSkills, stage.CounterReactions);
    }

    public void TrySetMovement(UnitStage stage)
    {
        var preset = Unit.Stats.Preset;
        var styles = stage.CustomMovement ?? new(preset.IdleStyle, preset.IdleSpecial, preset.MoveStyle);
        Unit.Animator.SetStyles(styles.IdleDefault, styles.IdleSpecial, styles.MoveStyle);
    }

    public void TryStartTransitionSkill()
    {
        if (CurrentStage?.TransitionSkill is { } skill) Unit.CombatManager.ActiveSkills.Use(skill);
    }

    /// <summary>Stopping it at any point removes the attributes that it has applied.</summary>
    private IEnumerator SwitchTo(UnitStage stage)
    {
        UnitUtils.MadeInvulnerable(Unit);
        try
        {
            while (!IsUnitFree) yield return null;
            if (_currentStageIndex > 0 && !stage.EnableStageAnimation.IsEmpty) yield return PlayStageAnimation(stage.EnableStageAnimation);
            TrySetMovement(stage);
            Unit.CombatManager.AddPack(stage.SkillsOnStage, stage.PassiveSkills, stage.CounterReactions);
        }
        finally
        {
            UnitUtils.MadeNonInvulnerable(Unit);
        }

        Unit.Movement.StopMove();
        TryStartTransitionSkill();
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

    /// <summary>The weapon had styles of its own.</summary>
    private void WeaponDropped(WeaponController dropped)
    {
        if (CurrentStage is { } stage) TrySetMovement(stage);
    }
}
