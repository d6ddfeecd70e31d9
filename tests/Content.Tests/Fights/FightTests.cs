using Arena.Engine.Input;
using Xunit;
using Xunit.Abstractions;

namespace Arena.Content.Tests.Fights;

public class FightTests(ITestOutputHelper output)
{
    [Fact]
    public void Try()
    {
        var fight = new Fight("Lynx");
        var thug = fight.AddEnemy("Thug", new(0, 0, 2.5f));
        for (var i = 0; i < 400; i++)
        {
            if (i % 12 == 0) fight.Press(Key.MouseLeft);
            else fight.Step();
            if (i % 6 == 0) output.WriteLine($"{i} hero {fight.Hero.Body.Position:0.00} {fight.Hero.CombatManager.ActiveSkills.ActiveSkill?.Key} [{string.Join(' ', fight.Hero.State.Attributes.Attributes.ToArray())}] thug {thug.Body.Position:0.00} {thug.State.Health.Value} [{string.Join(' ', thug.State.Attributes.Attributes.ToArray())}]");
        }

        foreach (var line in fight.Log.Lines) output.WriteLine($"{line.Level} {line.Message}");
    }
}
