using Arena.Game.Combat.Reactions;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Tests.Levels;

public class StunnedEnemyTests
{
    /// <summary>A rope stuns without a hit, so he keeps his attack token.</summary>
    [Fact]
    public void An_enemy_who_is_caught_on_his_way_to_attack_waits_until_he_is_free()
    {
        var battle = new PlayedBattle(level: 2, seed: 1);
        var hero = battle.Hero!;
        hero.IsActive = false;
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>();
        IUnit? enemy = null;
        for (var frame = 0; frame < 20 * 60 && enemy is null; frame++)
        {
            battle.Step();
            enemy = enemies.ActiveEnemy.FirstOrDefault(one => one.Tactic == EnemyTactic.Attack)?.Unit;
        }

        Assert.NotNull(enemy);
        enemy.CombatManager.StartReactions(new StunnReactionData(1, Hits.Play(Move.WebCaught)));
        enemy.Body.Transform.Position = hero.Body.Position + hero.Body.Forward * 1.2f;
        var attackFrame = 0;
        for (; attackFrame < 15 * 60 && !enemy.CombatManager.ActiveSkills.HasActive; attackFrame++) battle.Step();
        Assert.InRange(attackFrame, 60, 14 * 60);
    }
}
