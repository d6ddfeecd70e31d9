/*
 * Keeps a plain list of skill keys and prepares no skill. RemoveSkill takes out one entry, so a
 * key added twice has to be removed twice.
 */
namespace Arena.Game.Tests.Combat;

/// <summary>Notes which skills a unit has for the moment.</summary>
internal sealed class NoTasks : ISkillTaskManager
{
    public List<string> Skills { get; } = [];

    public void Initialize()
    {
    }

    public void HandleEvent(string familyName, Game.Foundation.Input.ButtonState state)
    {
    }

    public IActiveSkill? GetPreparedSkill() => null;
    public IActiveSkill? GetPreparedSkill(string familyName) => null;
    public IActiveSkill? GetPreparedSkill(ActiveSkillModel? container) => null;

    /// <summary>
    /// The model must not be null, since its key is read; the result is null even after a
    /// successful add.
    /// </summary>
    public IActiveSkill? AddSkill(ActiveSkillModel? container)
    {
        Skills.Add(container!.Key);
        return null;
    }

    public void RemoveSkill(ActiveSkillModel? skill) => Skills.Remove(skill!.Key);
}
