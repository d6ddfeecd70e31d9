/*
 * Checks how a unit's skill manager adds, orders, disables, runs and clears its skills, and what
 * it answers for skills it lacks. Each test starts with three enabled skills on one enemy, added
 * in the order first, second, third. Order turns the manager's list into a line of words for
 * comparison.
 */
namespace Arena.Game.Tests.Skills;

public class ActiveSkillsManagerTests
{
    private readonly TrickModel _first = new("first"), _second = new("second"), _third = new("third");
    private readonly FakeUnit _unit;
    private readonly IActiveSkillsManager _skills;

    public ActiveSkillsManagerTests()
    {
        _unit = new SkillStage().Add(UnitType.Enemy);
        _skills = _unit.CombatManager.ActiveSkills;
        foreach (var model in new[] { _first, _second, _third }) _skills.Add(model);
    }

    [Fact]
    public void Enabled_skills_stand_ahead_of_those_that_were_taken_away()
    {
        var first = _skills.Get(_first);
        Assert.Equal("first_skill_TrickModel_0", first.Id);

        // Removing only disables the skill and moves it to the back. Adding a model with an equal
        // key revives the same instance, behind those already enabled.
        _skills.Remove(_first);
        Assert.Equal("second third first", Order());

        Assert.Equal(first.Id, _skills.Add(new TrickModel("first")));
        Assert.Same(first, _skills.Get(_first));
        Assert.True(first.Enabled);
        Assert.Equal("second third first", Order());

        _skills.Remove(_third);
        Assert.Equal("second first third", Order());
    }

    [Fact]
    public void Cleared_it_stops_everything_that_runs_even_two_at_once()
    {
        var running = new[] { _skills.Use(_first), _skills.Use(_third) };
        Assert.Same(running[0], _skills.ActiveSkill);

        _skills.Clear();
        Assert.All(running, skill => Assert.Equal(SkillStatus.Failed, skill.Status));
        Assert.Empty(_skills.AllSkills);
        // The numbers 0 to 2 went to the three skills of the constructor, and clearing does not
        // start the count again.
        Assert.EndsWith("_3", _skills.Add(_first));
    }

    [Fact]
    public void A_skill_that_the_unit_lacks_does_nothing()
    {
        var missing = new TrickModel("missing");
        Assert.False(_skills.Use(missing).IsAvailable());
        // A model the unit lacks reads as failed, no model at all as inactive.
        Assert.Equal((SkillStatus.Failed, SkillStatus.Inactive), (_skills.GetSkillStatus(missing), _skills.GetSkillStatus(null)));
        _skills.Remove(missing);
        Assert.Equal("", _skills.Add((ActiveSkillModel?)null));
    }

    [Fact]
    public void Each_failed_lookup_returns_a_new_empty_skill()
    {
        var missing = _skills.Get("missing");
        // Were one empty skill shared, this change would show in the next lookup.
        missing.Enabled = true;
        Assert.False(_skills.Get("missing").Enabled);
        Assert.Equal((null, null), (missing.Owner, missing.ConfigProvider));
        Assert.IsType<EmptySkill>(_unit.CombatManager.SkillTaskManager.GetPreparedSkill("missing"));
    }

    private string Order() => string.Join(' ', _skills.AllSkills.Select(skill => skill.Key.Split('_')[0]));
}
