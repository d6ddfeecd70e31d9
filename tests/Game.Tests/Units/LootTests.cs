/*
 * Checks that a dropper adds up equal resources, hands each sum to the spawner and is empty
 * afterwards. SeenLoot keeps the resource and count of each call for the comparison.
 */
using Arena.Game.Skills.Loot;

namespace Arena.Game.Tests.Units;

public class LootTests
{
    [Fact]
    public void Gives_away_what_it_has_once_with_equal_things_counted_together()
    {
        var arena = new TestArena();
        var killer = arena.AddUnit(UnitType.Player);
        var enemy = arena.AddUnit(UnitType.Enemy);
        var seen = new SeenLoot();
        var dropper = new LootDropper();
        enemy.Object.Add(dropper);
        dropper.Construct(seen);
        dropper.AddLoot(new Cash(3));
        dropper.AddLoot(new HeroToken(1));
        dropper.AddLoot(new Cash(4));

        dropper.Drop(killer.Transform);
        // The second drop must add nothing, so 3 and 4 coins appear once as 7, beside the single
        // token.
        dropper.Drop(killer.Transform);
        Assert.Equal([(GameResourcesList.softCoins, 7), (GameResourcesList.HeroToken, 1)], seen.Dropped);
    }

    private sealed class SeenLoot : ISpawnLootManager
    {
        public List<(ResourceId, int)> Dropped { get; } = [];

        public void Spawn(ResourceId resource, Vector3 point, int count, Transform target, Vector3 targetOffset) =>
            Dropped.Add((resource, count));
    }
}
