using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Units;

public class UnitUtilsTests
{
    private readonly TestArena _arena = new();
    private readonly FakeUnit _hero;

    public UnitUtilsTests() => _hero = _arena.AddUnit(UnitType.Player);

    [Theory]
    [InlineData(0, 0, 4, 4, 0)]
    [InlineData(180, 0, 4, 4, 0)]
    [InlineData(0, 3, 0, 0, 3)]
    [InlineData(90, 2, 0, 2, 0)]
    public void Measures_along_and_aside_of_where_a_unit_looks(float yaw, float x, float z, float ahead, float aside)
    {
        _hero.Transform.EulerAngles = new(0, yaw, 0);
        var enemy = _arena.AddUnit(UnitType.Enemy, new(x, 0, z));

        Assert.Equal(ahead, UnitUtils.GetForwardDistance(_hero, enemy), 1e-3f);
        Assert.Equal(aside, UnitUtils.GetSideDistance(_hero, enemy), 1e-3f);
    }

    [Fact]
    public void Turns_to_the_nearest_who_can_be_reached_and_still_fights()
    {
        _hero.FakeStats.Values[StaticStatsUtility.ATTACK_Z_RANGE] = 1.5f;
        var aside = _arena.AddUnit(UnitType.Enemy, new(2, 0, 1));
        var dead = _arena.AddUnit(UnitType.Enemy, new(0, 0, 1.2f));
        dead.State.Attributes.Apply(UnitAttributesUtility.Dead);
        var far = _arena.AddUnit(UnitType.Enemy, new(0, 0, 5));
        var near = _arena.AddUnit(UnitType.Enemy, new(1, 0, 3));
        _hero.FakeCombat.Enemies.AddRange([aside, dead, far, near]);

        Assert.Same(near, UnitUtils.TryTurnToClosestEnemy(_hero, new Vector2(0, 2), isRange: false));
        Assert.Equal(near.Body.Position, _hero.FakeMovement.LooksAt);
        Assert.Same(aside, UnitUtils.GetClosestUnit(_hero, isRange: true));

        _hero.Stats.LastAttack = new([far]);
        Assert.Null(UnitUtils.TryTurnToClosestEnemy(_hero, new Vector2(0, 6), isRange: false));
    }

    [Fact]
    public void A_destroyed_unit_is_no_distance_away()
    {
        var enemy = _arena.AddUnit(UnitType.Enemy, new(0, 0, 4));
        Assert.Equal(3.2f, UnitUtils.DistanceBetweenColliders(_hero, enemy), 1e-4f);

        enemy.Body.Destroy();

        Assert.False(UnitLife.IsAlive(enemy));
        Assert.Equal(0, UnitUtils.DistanceBetweenColliders(_hero, enemy));
    }
}
