/*
 * Tests the skill that shoots a web and then passes its rope and its target to a follow-up skill.
 * Launch gives the hero the named follow-ups and uses the launcher; the tests then raise the
 * animation event that spawns the web, let the rope arrive and step through the clip. Which skill
 * comes next depends on the button and on what is available. The rope must end up with that skill
 * or be dropped.
 */
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Heroes.Webs.Throws;
using static Arena.Game.Tests.Skills.WebStage;
using static Arena.Game.Units.Animation.AnimatorEventsConfig;

namespace Arena.Game.Tests.Skills;

public class WebLauncherTests
{
    private readonly WebStage _stage = new();
    private readonly Dictionary<string, ActiveSkillModel> _models;
    private readonly WebSkillLauncherModel _launcher;

    public WebLauncherTests()
    {
        var strike = new WebStrikeSkillModel();
        _launcher = new()
        {
            WaitForContinueDuration = 0.25f,
            WebImpactDamage = new() { Effects = new() { Sound = "splat" } },
            WebAirYankSkillModel = new(),
            WebThrowSkillModels = [new()],
            WebYankSkillModels = [new()],
            WebStrikeSkillModels = [strike],
            WebStrikeSkillModelsVariant2 = [strike],
        };
        _models = new()
        {
            ["strike"] = strike, ["throw"] = _launcher.WebThrowSkillModels[0], ["yank"] = _launcher.WebYankSkillModels[0],
            ["air"] = _launcher.WebAirYankSkillModel,
        };
    }

    private IActiveSkill? Running => _stage.Hero.CombatManager.ActiveSkills.ActiveSkill;

    /// <summary>
    /// A held button prefers the throw, then the yank, then the strike. Any other state prefers the
    /// strike, but takes the yank when nothing else is owned.
    /// </summary>
    [Theory]
    [InlineData("strike throw yank", ButtonState.RELEASE, "strike")]
    [InlineData("strike throw yank", ButtonState.None, "strike")]
    [InlineData("strike throw yank", ButtonState.HOLD, "throw")]
    [InlineData("strike yank", ButtonState.HOLD, "yank")]
    [InlineData("strike", ButtonState.HOLD, "strike")]
    [InlineData("yank", ButtonState.RELEASE, "yank")]
    public void The_button_chooses_among_the_available_skills_and_the_rope_is_handed_over(string owned, ButtonState button, string chosen)
    {
        var launcher = Launch(owned);
        Assert.True(launcher.TryContinue(button));
        // The first answer stands, even if it was None; a different one that comes later is
        // refused.
        Assert.False(launcher.TryContinue(button == ButtonState.HOLD ? ButtonState.RELEASE : ButtonState.HOLD));
        _stage.Call(WEB_SPAWN);
        _stage.Webs.Ropes[0].Arrive();
        _stage.Step(OneClip);

        Assert.Equal(SkillStatus.Success, launcher.Status);
        Assert.Equal(_models[chosen].SkillName, Running?.Key);
        Assert.Equal(["splat"], _stage.Sounds.Played);
        // The launcher has ended by now, so the rope is held by the follow-up skill, and
        // interrupting that skill must let go of it.
        Assert.True(_stage.Webs.Ropes[0].IsHeld);
        Running!.Interrupt();
        Assert.False(_stage.Webs.Ropes[0].IsHeld);
    }

    [Fact]
    public void A_silent_button_counts_as_held_after_two_windows()
    {
        var launcher = Launch("strike yank");
        _stage.Call(WEB_SPAWN);
        // The clip takes 30 frames and two windows take 30 more, so the change is due near frame
        // 60: the launcher still runs at 57 and the yank has taken over at 63.
        _stage.Step(OneClip + 26);
        Assert.Same(launcher, Running);
        _stage.Step(6);
        Assert.IsType<WebYankSkill>(Running);
    }

    [Fact]
    public void An_air_yank_takes_over_at_once()
    {
        // No frame is stepped: the launcher fails within its own use, because the air yank
        // replaces it there.
        var launcher = Launch("strike air");
        Assert.Equal(SkillStatus.Failed, launcher.Status);
        Assert.IsType<WebAirYankSkill>(Running);
    }

    [Fact]
    public void The_rope_is_dropped_when_the_enemy_has_left_the_range()
    {
        var launcher = Launch("strike yank");
        _stage.Call(WEB_SPAWN);
        // A second spawn in the same clip replaces the first rope, which must be let go.
        _stage.Call(WEB_SPAWN);
        Assert.Equal([false, true], _stage.Webs.Ropes.Select(rope => rope.IsHeld));

        // Somebody else in range is no substitute.
        _stage.AddEnemy(new(0, 0, 2));
        // Twenty metres is beyond the ten metres of the search, so no follow-up starts, though the
        // launcher itself still succeeds.
        _stage.Enemy.Transform.Position = new(0, 0, 20);
        _stage.Step(OneClip);
        Assert.Equal(SkillStatus.Success, launcher.Status);
        Assert.Null(Running);
        Assert.False(_stage.Webs.Ropes[1].IsHeld);
    }

    [Fact]
    public void A_clip_that_never_shoots_does_not_keep_the_hero_waiting()
    {
        var launcher = Launch("strike");
        // No spawn event is raised, so there is no rope to wait for and the launcher has to end by
        // itself.
        _stage.Step(2 * OneClip);
        Assert.Equal(SkillStatus.Failed, launcher.Status);
    }

    [Fact]
    public void A_weapon_throw_is_not_available_against_empty_hands()
    {
        // The enemy holds no weapon, which rules out the throw. As the only follow-up owned, it
        // makes the launcher unavailable too.
        _launcher.WebThrowSkillModels[0].ThrowTargetType = WebThrowSkillModel.ThrowTarget.Weapon;
        _stage.Give(_models["throw"]);
        Assert.False(_stage.Give(_launcher).IsAvailable());
    }

    private IActiveSkill Launch(string owned)
    {
        // Follow-ups come first, since Use asserts at once that the launcher is available.
        foreach (var name in owned.Split(' ')) _stage.Give(_models[name]);
        return _stage.Use(_launcher);
    }
}
