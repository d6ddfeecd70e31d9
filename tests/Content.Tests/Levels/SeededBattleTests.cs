using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Tests.Levels;

/// <summary>Without it no fault that somebody has seen in a battle could be found again.</summary>
public class SeededBattleTests
{
    private const int Seconds = 40;

    [Theory]
    [InlineData("Lynx", 3)]
    [InlineData("Comet", 9)]
    public void A_seed_gives_the_same_battle_in_every_frame_whatever_is_heard(string hero, int level)
    {
        var (loud, silent) = (Begin(isLoud: true), Begin(isLoud: false));
        var ambience = new List<SoundsRandomContainer>();
        silent.World.Objects.FindAll(ambience);
        Assert.NotEmpty(ambience);
        foreach (var sounds in ambience) sounds.Object.Destroy();

        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            loud.Step();
            silent.Step();
            Assert.Equal((frame, Describe(loud)), (frame, Describe(silent)));
        }

        PlayedBattle Begin(bool isLoud) => new(level, seed: 7, prepare: game =>
        {
            game.Container.Resolve<ISoundsManager>().Enabled = isLoud;
            game.SkipTo(level, HeroList.Find(hero)!.Id, allSkills: true);
        });
    }

    /// <summary>Where everybody stands, and how he is.</summary>
    private static string Describe(PlayedBattle battle)
    {
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy.Select(enemy => enemy.Unit);
        return string.Join(' ', enemies.Append(battle.Hero).OfType<IUnit>().Where(unit => unit.IsAlive())
            .Select(unit => $"{unit.Body.Position} {unit.State.Health.Value}"));
    }
}
