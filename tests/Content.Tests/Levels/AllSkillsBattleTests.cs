using Arena.Content.Settings;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Levels;

public class AllSkillsBattleTests
{
    public static TheoryData<string> Heroes => [.. HeroList.All.Select(hero => hero.Figure.Name)];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_hero_with_his_whole_tree_wins_with_every_button(string name)
    {
        var battle = new PlayedBattle(level: 9, seed: 1, withAllSkills: HeroList.Find(name));
        var used = new HashSet<string>();
        battle.Hero!.Events.Subscribe<SkillStartSignal>(started => used.Add(started.Skill.Family));

        Assert.True(battle.PlayToTheEnd());

        Assert.True(battle.IsWon);
        Assert.Empty(battle.Log.Errors);
        Assert.Superset(new HashSet<string> { SkillFamilies.Attack, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate }, used);
    }
}
