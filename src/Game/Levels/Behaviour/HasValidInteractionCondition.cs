/*
 * Looks up the prepared skill of one family and keeps it for the action that uses it.
 */
namespace Arena.Game.Levels.Behaviour;

/// <summary>Something else than an attack is ready.</summary>
public sealed class HasValidInteractionCondition(TreeVariable<EnemyController> unit, string familyName = SkillFamilies.Interaction)
    : FindSkillCondition
{
    protected override TreeStatus OnUpdate()
    {
        var found = unit.Value.Unit.CombatManager.SkillTaskManager.GetPreparedSkill(familyName);
        // With no skill found the comparison is null against true, so this fails too.
        if (found?.IsAvailable() != true) return TreeStatus.Failure;
        ValidSkill = found;
        return TreeStatus.Success;
    }
}
