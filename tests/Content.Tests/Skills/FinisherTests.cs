namespace Arena.Content.Tests.Skills;

public class FinisherTests
{
    public static TheoryData<string> Heroes => [.. Roster.Heroes.Select(hero => hero.Name)];

    public static TheoryData<SkillDefinition> Finishers =>
        [.. HeroList.Skills.Where(static skill => skill.Buttons.Contains(ButtonPress.Hold(SkillFamilies.Ultimate)))];

    /// <summary>His own blows throw down all who are near, and the button must not be dead then.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void Who_lies_there_is_pulled_up_and_finished(string hero)
    {
        var fight = new Fight(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);
        var victim = fight.AddEnemy("Brute", new(0, 3));
        victim.TakeHit(Hits.Finisher(Move.HighKick, 1));
        while (!victim.State.Attributes.Has(UnitAttributesUtility.Laying)) fight.Step();
        fight.Hero.State.InitAttackPower(100);

        fight.Player.Hold(Key.R);
        fight.Step(40);
        fight.Player.ReleaseAll();
        fight.Step(200);

        Assert.True(victim.IsDyingOrDead());
        Assert.Empty(fight.Log.Errors);
    }

    [Theory]
    [MemberData(nameof(Finishers))]
    public void Who_leaps_aside_as_a_finisher_begins_still_stands_before_the_hero_at_the_last_blow(SkillDefinition finisher)
    {
        var fight = new Fight(HeroList.OwnerOf(finisher).Figure.Name, finisher.Id);
        var victim = fight.AddEnemy("Hood", new(0, 2.5f));
        fight.Hero.State.InitAttackPower(100);

        fight.Player.Hold(Key.R);
        for (var frame = 0; !fight.Hero.CombatManager.ActiveSkills.HasActive && frame < 60; frame++) fight.Step();
        fight.Player.ReleaseAll();
        victim.CombatManager.ActiveSkills.AllSkills.Single(static skill => skill.Family == Controls.Evade).Use();
        for (var frame = 0; !victim.IsDyingOrDead() && frame < 400; frame++) fight.Step();

        Assert.True(victim.IsDyingOrDead());
        var way = (victim.Body.Position - fight.Hero.Body.Position).Flat();
        Assert.InRange(way.Length(), 0, 1.5f);
        Assert.InRange(Vectors.Angle(fight.Hero.Body.Forward, way), 0, 15);
    }

    /// <summary>The player can only watch, so nobody may strike his hero meanwhile.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void Nobody_hurts_the_hero_during_a_finisher(string hero)
    {
        var fight = new Fight(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);
        var victim = fight.AddEnemy("Brute", new(0, 3));
        fight.Hero.State.InitAttackPower(100);
        var (own, his) = (fight.Hero.State.Health.Value, victim.State.Health.Value);

        fight.Player.Hold(Key.R);
        for (var frame = 0; victim.State.Health.Value == his && frame < 120; frame++) fight.Step();
        fight.Player.ReleaseAll();
        for (var frame = 0; !victim.IsDyingOrDead() && frame < 400; frame++)
        {
            fight.Hero.TakeHit(Hits.Heavy(Move.Hook, 5));
            fight.Step();
        }

        Assert.True(victim.IsDyingOrDead());
        Assert.Equal(own, fight.Hero.State.Health.Value);
    }
}
