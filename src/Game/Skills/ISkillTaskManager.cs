using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills;

/// <summary>Decides which skill of a unit runs when something asks for one: a button, or an enemy's AI.</summary>
public interface ISkillTaskManager
{
    void Initialize();
    void HandleEvent(string familyName, ButtonState state);

    // Null and an EmptySkill both mean that no skill is ready.
    IActiveSkill? GetPreparedSkill();
    IActiveSkill? GetPreparedSkill(string familyName);
    IActiveSkill? GetPreparedSkill(ActiveSkillModel? container);

    IActiveSkill? AddSkill(ActiveSkillModel? container);
    void RemoveSkill(ActiveSkillModel? skill);
}
