using System.Collections;
using System.Reflection;
using Arena.Content.Levels;
using Arena.Engine.Drawing;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Tests.Levels;

/// <summary>Whole battles, played by a program.</summary>
public class BattleTests
{
    private const float LongestBattle = 300;

    private static readonly string[] Fights =
        [.. new LevelSchemes(new GameSet(typeof(BattleTests).Assembly, new(default)).Units).All.Select(fight => fight.AssetName)];

    [Fact]
    public void Every_fight_ends_and_leaves_nothing_behind() => Parallel.ForEach(Fights, (name, _, number) =>
    {
        var battle = new PlayedBattle(level: 1 + (int)number, seed: (int)number, fight: name);
        while (battle.Seconds < 1) battle.Step();
        Assert.True(battle.PlayToTheEnd(LongestBattle), $"Nobody has won '{name}'.");

        var units = new List<AbstractUnit>();
        battle.World.Objects.FindAll(units, includeInactive: true);
        Assert.True(units.Count > 3);
        for (var frame = 0; frame < 6 * 60; frame++) battle.Step();
        Assert.All(units, unit => Assert.True(unit.Object.IsDestroyed, $"{unit.Object} is still there after '{name}'."));
        Assert.Empty(battle.Log.Errors);
    });

    /// <summary>Somebody who has just started, and sees every third blow coming.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_new_player_wins_the_first_levels(int level)
    {
        var battle = new PlayedBattle(level, seed: level, attention: 0.3f);
        battle.PlayToTheEnd();
        Assert.True(battle.IsWon);
        for (var frame = 0; frame < 6 * 60; frame++) battle.Step();
        Assert.Contains($"Level {level + 1} begins", string.Join('\n', battle.Log.Lines));
    }

    /// <summary>Most ways in are open to the eye.</summary>
    [Fact]
    public void Nobody_is_there_from_one_frame_to_the_next()
    {
        var battle = new PlayedBattle(level: 5, seed: 1);
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        var known = new HashSet<IUnit>();
        while (battle.Seconds < 20)
        {
            battle.Step();
            foreach (var enemy in enemies)
            {
                var isNew = known.Add(enemy.Unit);
                var figure = enemy.Unit.Animator.SelectedSkin!;
                var opacity = figure.Material.GetFloat(FigureRenderer.Opacity);
                if (enemy.Tactic != EnemyTactic.Spawning) Assert.Equal(1, opacity);
                else if (isNew) Assert.Equal(0, opacity);

                // Who is beaten blinks before he goes.
                var size = figure.IsVisible ? opacity * enemy.Transform.Scale.X : 0;
                Assert.Equal(size, enemy.Unit.Shadow!.Transform.Scale.X, 0.001f);
            }
        }

        Assert.True(known.Count > 3);
    }

    [Fact]
    public void The_robot_keeps_no_destroyed_enemy_in_memory()
    {
        var battle = new PlayedBattle(level: 2, seed: 1);
        var eyes = Read(battle.Player, "_eyes");
        var noticed = (IDictionary)Read(eyes, "_moves");
        for (var frame = 0; frame < 60 * 60 && noticed.Count == 0; frame++) battle.Step();
        var enemy = noticed.Keys.Cast<IUnit>().First();
        enemy.Body.Destroy();
        battle.World.Loop.StepFrames(2);
        battle.Player.Act();
        Assert.False(noticed.Contains(enemy));

        static object Read(object owner, string field) =>
            owner.GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(owner)!;
    }

    [Fact]
    public void A_battle_can_be_played_with_another_hero() =>
        Assert.Equal("Vanguard", new PlayedBattle(level: 2, seed: 1, hero: VanguardHero.Id).Hero!.Stats.Preset.AssetName);

    [Fact]
    public void A_defeat_leads_to_the_same_level_again()
    {
        var battle = new PlayedBattle(level: 2, seed: 1);
        while (battle.Seconds < 2) battle.Step();
        battle.Hero!.TakeHit(Hits.Light("jab", 1000));
        Assert.True(battle.PlayToTheEnd(10));
        Assert.True(battle.IsLost);
        for (var frame = 0; frame < 6 * 60; frame++) battle.Step();
        Assert.Equal(2, battle.Log.Lines.Count(line => line.ToString().Contains("Level 2 begins")));
        Assert.True(battle.Hero.IsAlive() && battle.Hero.State.Health.Value > 0);
    }
}
