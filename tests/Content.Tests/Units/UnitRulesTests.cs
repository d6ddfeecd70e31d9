namespace Arena.Content.Tests.Units;

public class UnitRulesTests
{
    private readonly IUnit _hero = new UnitFixture().EnterHero("Lynx");

    [Theory]
    [InlineData("", "move skill hurt")]
    [InlineData("Stunned", "hurt")]
    [InlineData("InAir", "skill hurt")]
    [InlineData("UsingSkill", "skill hurt")]
    [InlineData("UsingSkill ForceMoving", "move skill hurt")]
    [InlineData("Evading", "move skill")]
    [InlineData("Dying", "hurt")]
    [InlineData("Dying Dead", "")]
    [InlineData("StandingUp", "")]
    [InlineData("Spawning", "move hurt")]
    public void What_a_unit_may_do_follows_from_its_attributes(string attributes, string expected)
    {
        foreach (var name in attributes.Split(' ', StringSplitOptions.RemoveEmptyEntries)) _hero.State.Attributes.Apply(new(name));
        var may = new List<string>();
        if (_hero.CanMove) may.Add("move");
        if (_hero.CanUseSkill) may.Add("skill");
        if (_hero.Settings.CanTakeDamage.IsPassed(_hero)) may.Add("hurt");
        Assert.Equal(expected, string.Join(' ', may));
    }
}
