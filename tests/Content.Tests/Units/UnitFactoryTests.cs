using Arena.Game.Combat.Weapons;
using Arena.Game.Units.Health;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Units;

public class UnitFactoryTests
{
    private readonly UnitFixture _stage = new();

    [Fact]
    public void Everybody_of_the_cast_is_a_complete_unit_of_his_own_size()
    {
        foreach (var figure in Roster.All)
        {
            var isHero = Roster.Heroes.Contains(figure);
            var unit = isHero ? _stage.Ground.EnterHero(figure.Name) : _stage.Ground.EnterEnemy(figure.Name, Vector3.Zero);
            unit.IsActive = true;
            _stage.Step(3);
            Assert.Equal(isHero ? UnitType.Player : UnitType.Enemy, unit.Team);
            Assert.Equal(1.8f * figure.Proportions.Scale, unit.Body.Height, 1e-3f);
            Assert.True(unit.CanMove && unit.CanUseSkill, figure.Name);
            Assert.InRange(unit.State.Health.Value, 40, 2000);
            Assert.NotNull(unit.Stats.Preset.LocalizedName);
            Assert.IsType(isHero ? typeof(PlayerDeathHandler) : typeof(EnemyDeathHandler), unit.DeathHandler);
            unit.Body.Destroy();
            _stage.Step();
        }

        Assert.Empty(_stage.Log.Errors);
    }

    [Fact]
    public void A_unit_is_announced_when_it_is_complete_and_still_switched_off()
    {
        var announced = new List<(string Name, bool IsOn, bool HasSkin)>();
        _stage.Factory.OnSpawnUnit += unit =>
            announced.Add((unit.Body.Transform.Object.Name, unit.Body.Transform.Object.IsActive, unit.Animator.IsExist));
        var hero = _stage.Ground.EnterHero("Titan");
        var first = _stage.Ground.EnterEnemy("Hood", Vector3.UnitX);
        var second = _stage.Ground.EnterEnemy("Hood 2", Vector3.UnitZ);

        Assert.Equal([("Player", false, true), ("Enemy(1)_Hood", false, true), ("Enemy(2)_Hood 2", false, true)], announced);
        Assert.Same(hero, _stage.Factory.Player);
        Assert.Same(first.Settings, second.Settings);

        var heard = 0;
        first.Events.Subscribe<StickInputSignal>(() => heard++);
        second.Events.Fire(new StickInputSignal());
        Assert.Equal(0, heard);
    }

    /// <summary>A hero is made ready anew before each battle.</summary>
    [Fact]
    public void Who_is_made_ready_again_holds_his_weapon_once()
    {
        var hero = _stage.EnterHero("Comet");
        hero.Initialize(hero.Stats.Preset);
        _stage.Step();
        var held = new List<WeaponController>();
        hero.Body.Transform.Object.GetAll(held, includeInactive: true);
        Assert.Same(hero.Weapons.CurrentWeapon, Assert.Single(held));
    }

    [Fact]
    public void Another_skin_takes_the_place_of_the_old_one()
    {
        var hero = _stage.EnterHero("Lynx");
        var former = hero.Animator.SkinTransform;
        hero.SetSkin(_stage.Ground.Container, new()
        {
            Template = _stage.Factory.CreateUnit(
            _stage.Ground.FindPreset("Brute"), Vector3.UnitX, isBot: true).Stats.Preset.Skin!.Template
        });
        _stage.Step();
        Assert.False(former.IsAlive());
        Assert.Equal("Brute", hero.Animator.SelectedSkin!.Figure.Name);
    }

    [Fact]
    public void Who_was_hit_by_nobody_keeps_its_loot()
    {
        var enemy = _stage.Ground.EnterEnemy("Thug", Vector3.Zero);
        var dropper = enemy.Body.Transform.Object.Require<LootDropper>();
        dropper.AddLoot(new Cash(5));
        enemy.DropLoot();
        enemy.Stats.LastHit = new(new(), 0, 0);
        enemy.DropLoot();
        Assert.Single(dropper.Loot);

        enemy.Stats.LastHit.Damage.TemporaryData.Inflictor = _stage.Ground.EnterHero("Lynx");
        enemy.DropLoot();
        Assert.Empty(dropper.Loot);
    }

    [Fact]
    public void A_missing_skin_is_named_and_leaves_no_half_unit_behind()
    {
        var preset = new UnitPreset { Id = new("Nobody") };
        var error = Assert.ThrowsAny<Exception>(() => _stage.Factory.CreateUnit(preset, Vector3.Zero, isBot: true));
        Assert.Contains("Nobody", error.Message);
        Assert.Null(_stage.World.Objects.Find<AbstractUnit>());
    }
}
