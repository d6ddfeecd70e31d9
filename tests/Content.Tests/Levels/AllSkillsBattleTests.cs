using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Levels;

public class AllSkillsBattleTests
{
    public static TheoryData<string> Heroes => [.. HeroList.All.Select(hero => hero.Figure.Name)];

    /// <summary>
    /// He is kept alive and begins with all his power: whether the robot survives and earns an ultimate is a matter of luck, whether his
    /// skills finish a level is not.
    /// </summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_hero_with_his_whole_tree_wins_with_every_button(string name)
    {
        var battle = new PlayedBattle(level: 20, seed: 1, withAllSkills: HeroList.Find(name));
        battle.Hero!.State.ReceiveAttackPower(100);
        var used = new HashSet<string>();
        battle.Hero.Events.Subscribe<SkillStartSignal>(started => used.Add(started.Skill.Family));

        for (var frame = 0; frame < 300 * 60 && !battle.IsWon; frame++)
        {
            battle.Hero.Health.Receive(1000);
            battle.Step();
        }

        Assert.True(battle.IsWon);
        Assert.Empty(battle.Log.Errors);
        Assert.Superset(new HashSet<string> { SkillFamilies.Attack, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate }, used);
    }
}
