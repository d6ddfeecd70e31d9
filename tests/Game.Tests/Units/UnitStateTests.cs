using Arena.Game.Units.Conditions;
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Units;

public class UnitStateTests
{
    private readonly PlayerAttackPower _carried = new();
    private readonly UnitState _state;

    public UnitStateTests()
    {
        var always = new UnitAndCondition();
        _state = new(new UnitSettings { CanMove = always, CanRunSkill = always, CanTakeDamage = always }, new FirstLevel(), _carried);
    }

    [Fact]
    public void Health_stays_between_nothing_and_its_limit_however_much_comes()
    {
        Assert.Equal(0, _state.HealthNormalized);
        _state.InitHealthLimit(200);
        _state.SpendHealth(50);
        Assert.Equal(0.75f, _state.HealthNormalized);
        _state.ReceiveHealth(int.MaxValue);
        Assert.Equal(200, _state.Health.Value);
        _state.SpendHealth(500);
        Assert.Equal(0, _state.Health.Value);
    }

    [Fact]
    public void Attack_power_goes_up_to_100_and_is_carried_into_the_next_body()
    {
        _state.InitAttackPower(90);
        Assert.Equal(0, _carried.Value);
        _state.ReceiveAttackPower(25);
        Assert.Equal((100, 100), (_state.AttackPower.Value, _carried.Value));
        _state.SpendAttackPower(150);
        Assert.Equal((0, 0), (_state.AttackPower.Value, _carried.Value));
    }

    private sealed class FirstLevel : IUnitLevelStatsProvider
    {
        public int GetLevel() => 1;
        public IReadOnlyList<Stat> GetStats() => [];
    }
}
