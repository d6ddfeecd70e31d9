using Arena.Game.Combat.Damage;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Skills;

/// <summary>Drawn guns, rockets, throws and the ultimate, as they are authored.</summary>
public class GadgetSkillTests
{
    private const int Second = 60;

    private static readonly int Price = CombatTuning.PlayerPower().AttackPowerForUltimate;

    [Theory]
    [InlineData("LynxCatastrophe", 7)]
    [InlineData("JesterStandingOvation", 6)]
    [InlineData("VanguardLastStand", 6)]
    [InlineData("TitanDemolitionDay", 4)]
    [InlineData("CometSupernova", 12)]
    public void An_ultimate_costs_its_price_and_lands_every_hit_whatever_is_pressed_meanwhile(string id, int hits)
    {
        var fight = FightWith(HeroList.Skills.Single(skill => $"{skill}" == id));
        var brute = fight.AddEnemy("Brute 2", new(0, 1.8f));
        var taken = HitsOn(brute);
        fight.Hero.State.InitAttackPower(Price - 1);
        fight.Press(Key.R);
        Assert.False(fight.Hero.CombatManager.ActiveSkills.HasActive);

        fight.Hero.State.InitAttackPower(Price);
        fight.Press(Key.R);
        fight.Step(Second / 2);
        fight.Press(Key.Space);
        fight.Step(5 * Second);

        Assert.Equal(0, fight.Hero.State.AttackPower.Value);
        Assert.Equal(hits, taken.Count);
        Assert.Same(taken[^1], Assert.Single(taken, hit => hit.HasAttributes(DamageAttributesUtility.ComboFinished)));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void An_interrupted_ultimate_refunds_nothing_and_starts_from_the_beginning_next_time()
    {
        var fight = FightWith(DemolitionDay.Skill);
        var taken = HitsOn(fight.AddEnemy("Brute 2", new(0, 1.8f)));
        fight.Hero.State.InitAttackPower(100);
        fight.Press(Key.R);
        fight.Step(50);
        fight.Hero.CombatManager.ActiveSkills.InterruptAll();
        Assert.Equal(100 - Price, fight.Hero.State.AttackPower.Value);

        taken.Clear();
        fight.Hero.State.InitAttackPower(100);
        fight.Press(Key.R);
        fight.Step(4 * Second);
        Assert.Equal(4, taken.Count);
    }

    [Theory]
    [InlineData("VanguardPlanB")]
    [InlineData("CometFlareForDrama")]
    public void A_drawn_gun_swings_without_a_jump(string id)
    {
        var skill = HeroList.Skills.Single(known => $"{known}" == id);
        var fight = FightWith(skill);
        var thug = fight.AddEnemy("Thug", new(0, 4.5f));
        fight.Player.Hold(Key.MouseRight);
        fight.Step(18);
        fight.Player.ReleaseAll();
        Vector3? before = null;
        while (fight.Hero.CombatManager.ActiveSkills.HasActive)
        {
            fight.Step();
            var barrel = fight.Hero.Weapons.CurrentWeapon?.Transform.Forward;
            if (before is { } last && barrel is { } now) Assert.InRange(Vectors.Angle(last, now), 0, 45);
            before = barrel;
        }

        Assert.True(thug.Health.Normalize < 1);
    }

    public enum Hand
    {
        HoldsBat,
        HoldsThatGunAlready,
        LosesTheGun,
    }

    [Theory]
    [InlineData(Hand.HoldsBat, 2)]
    [InlineData(Hand.HoldsThatGunAlready, 2)]
    [InlineData(Hand.LosesTheGun, 0)]
    public void A_drawn_gun_leaves_the_heros_own_weapon_alone(Hand hand, int hits)
    {
        var fight = FightWith(PlanB.Skill);
        var taken = HitsOn(fight.AddEnemy("Brute", new(1, 5)));
        var weapons = fight.Hero.Weapons;
        weapons.EquipWeapon(hand == Hand.HoldsThatGunAlready ? WeaponPresets.Blunderbuss : WeaponPresets.Bat);
        var own = weapons.CurrentWeapon;

        HoldUntilItStarts(fight, Key.MouseRight);
        fight.Step(15);
        Assert.Same(WeaponPresets.Blunderbuss, weapons.CurrentWeapon!.Preset);
        if (hand == Hand.LosesTheGun) weapons.DropCurrentWeapon(destroy: false, Vector3.Zero);
        fight.Step(2 * Second);

        Assert.Same(own, weapons.CurrentWeapon);
        Assert.Equal(hits, taken.Count);
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void Rockets_come_down_round_the_target_and_need_a_gun()
    {
        var fight = FightWith(ScatteredRockets.Skill);
        var taken = HitsOn(fight.AddEnemy("Brute 2", new(0, 6)));
        var skill = HoldUntilItStarts(fight, Key.MouseRight);
        fight.Step(7 * Second);
        Assert.InRange(taken.Count, 3, 6);
        Assert.Equal(fight.Hero.Health.MaxHp, fight.Hero.Health.CurrentHp);

        Assert.True(skill.IsAvailable());
        fight.Hero.Weapons.EquipWeapon(WeaponPresets.Bat);
        Assert.False(skill.IsAvailable());
        skill.Use();
        fight.Step(2 * Second);
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void A_grenade_hurts_the_throwers_enemies_round_the_place_where_it_breaks()
    {
        var fight = FightWith(PartyPopper.Skill);
        List<DamageObject>[] taken =
            [.. ((Vector2[])[new(0, 4), new(1, 4.6f), new(-4, 6)]).Select(at => HitsOn(fight.AddEnemy("Brute", at)))];
        fight.Press(Key.MouseRight);
        fight.Step(2 * Second);
        Assert.Equal([1, 1, 0], taken.Select(hits => hits.Count));
    }

    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 2)]
    public void Acid_hurts_tick_by_tick_whoever_stays_in_it_and_then_is_gone(bool leaves, int ticks)
    {
        var fight = new Fight("Lynx");
        var taken = HitsOn(fight.Hero);
        fight.AddEnemy("Lobber", new(0, 6)).CombatManager.SkillTaskManager.GetPreparedSkill()!.Use();
        for (var frame = 0; frame < 8 * Second; frame++)
        {
            if (leaves && taken.Count == 2) fight.Player.Hold(Key.D);
            fight.Step();
        }

        Assert.Equal(ticks, taken.Count);
        Assert.Empty(Find<PoisonField>(fight));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void A_bottle_breaks_once_on_two_things_and_never_when_its_throw_is_interrupted()
    {
        var fight = new Fight("Lynx");
        var skill = fight.AddEnemy("Lobber", new(0, 6)).CombatManager.SkillTaskManager.GetPreparedSkill()!;
        skill.Use();
        fight.Step(10);
        skill.Interrupt();
        fight.Step(3 * Second);
        Assert.Empty(Find<PoisonContainer>(fight));
        Assert.Empty(Find<PoisonField>(fight));

        var secondFloor = new Template("floor", floor =>
        {
            floor.Layer = floor.World.Layers[ArenaLayers.Environment];
            floor.Add(new BoxCollider { Size = new(30, 1, 30), Center = new(0, -0.5f, 0) });
        });
        secondFloor.Build(fight.World).SetActive(true);
        skill.Use();
        fight.Step(3 * Second);
        Assert.Single(Find<PoisonField>(fight));
    }

    private static Fight FightWith(SkillDefinition skill) => new(HeroList.OwnerOf(skill).Figure.Name, skill.Id);

    private static IActiveSkill HoldUntilItStarts(Fight fight, Key key)
    {
        var skills = fight.Hero.CombatManager.ActiveSkills;
        fight.Player.Hold(key);
        for (var frame = 0; frame < Second && !skills.HasActive; frame++) fight.Step();
        fight.Player.Release(key);
        return Assert.IsAssignableFrom<IActiveSkill>(skills.ActiveSkill);
    }

    /// <summary>He is healthy enough to feel them all.</summary>
    private static List<DamageObject> HitsOn(IUnit unit)
    {
        unit.Health.Init(10_000);
        var hits = new List<DamageObject>();
        unit.Events.Subscribe<TakeDamageSignal>(_ => hits.Add(unit.Stats.LastHit!.Damage));
        return hits;
    }

    private static List<T> Find<T>(Fight fight) where T : Component
    {
        var found = new List<T>();
        fight.World.Objects.FindAll(found);
        return found;
    }
}
