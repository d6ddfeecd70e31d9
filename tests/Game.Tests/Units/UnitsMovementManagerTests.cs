using Arena.Game.Units.Movement;

namespace Arena.Game.Tests.Units;

public class UnitsMovementManagerTests
{
    private readonly TestArena _arena = new();
    private readonly UnitsMovementManager _manager = new();
    private readonly List<string> _moved = [];

    [Fact]
    public void Moves_the_hero_first_and_skips_a_round_for_the_others_when_an_enemy_is_gone()
    {
        var hero = Spawn("hero", UnitType.Player);
        var first = Spawn("1", UnitType.Enemy);
        var second = Spawn("2", UnitType.Enemy);
        Spawn("3", UnitType.Enemy);
        Assert.Equal("hero 3 2 1", Round());

        ((FakeAnimator)second.Animator).IsExist = false;
        Assert.Equal("hero 3", Round());
        Assert.Equal("hero 3 1", Round());

        first.Body.Destroy();
        Assert.Equal("hero 3", Round());
        hero.Body.Destroy();
        Assert.Equal("3", Round());
    }

    [Fact]
    public void An_old_hero_who_goes_does_not_take_the_new_one_along()
    {
        var former = Spawn("former", UnitType.Player);
        Spawn("hero", UnitType.Player);
        former.Body.Destroy();
        Assert.Equal("hero", Round());
    }

    private string Round()
    {
        _moved.Clear();
        _manager.Update(0);
        return string.Join(' ', _moved);
    }

    private FakeUnit Spawn(string name, UnitType team)
    {
        var unit = _arena.AddUnit(team);
        unit.FakeMovement.Ticked = () => _moved.Add(name);
        _manager.UnitSpawned(unit);
        return unit;
    }
}
