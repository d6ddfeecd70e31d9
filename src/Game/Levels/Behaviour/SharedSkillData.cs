/*
 * Turns a skill model into a new tree variable by implicit conversion.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class SharedSkillData(ActiveSkillModel value = null!) : TreeVariable<ActiveSkillModel>(value)
{
    public static implicit operator SharedSkillData(ActiveSkillModel value) => new(value);
}
