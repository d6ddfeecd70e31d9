/*
 * Follows weapons from hand to floor and back, for heroes and enemies. Most tests share one fight,
 * built anew by xUnit for each case, while those that need another hero, a skill or a whole level
 * build their own. Disarm knocks a weapon loose and returns it, and the local Press plays a key's
 * skill to its end. The fight's own Press does not wait like that, which matters where one key
 * must interrupt another.
 */
using Arena.Engine.Effects;
using Arena.Game.Combat.Weapons;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Waves;

namespace Arena.Content.Tests.Skills;

/// <summary>Weapons that change hands.</summary>
public class WeaponSkillTests
{
    private const int Second = 60;

    private readonly Fight _fight = new("Lynx");

    private IUnit Hero => _fight.Hero;

    /// <summary>
    /// The distance is that of the target for the taken weapon: 2 m for a blow, 6 m for a shot.
    /// </summary>
    [Theory]
    [InlineData("Thug 2", "hero's bat", 2)]
    [InlineData("Punk", "hero's baton", 2)]
    [InlineData("Gunman", "hero's pistol", 6)]
    [InlineData("Gunner", "hero's rifle", 6)]
    public void A_hero_takes_what_an_enemy_has_dropped_fights_with_it_and_throws_it_away(string owner, string skill, float distance)
    {
        var enemy = _fight.AddEnemy(owner, new(2, 2));
        // Must be read before Disarm, which leaves the enemy's skin without a weapon shape.
        var shape = enemy.Animator.SelectedSkin!.Weapon;
        var weapon = Disarm(enemy);
        // The weapon's height is dropped so that the hero stands on the floor, 0.7 m away from it.
        Hero.Body.Transform.Position = weapon.Transform.Position with { Y = 0 } - Vector3.UnitZ * 0.7f;
        Press(Key.E);
        Assert.Same(weapon.Preset, Hero.Weapons.CurrentWeapon?.Preset);
        Assert.Same(shape, Hero.Animator.SelectedSkin!.Weapon);
        // With his weapon in the hero's hands, the enemy must have nothing left to fetch.
        Assert.True(enemy.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Interaction) is null or EmptySkill);

        // Takes the former owner out of the fight before the new target arrives.
        SkillTrial.Kill(enemy);
        var target = _fight.AddEnemy("Brute", new(0, distance));
        Assert.StartsWith(skill, Press(Key.MouseLeft));
        Assert.True(target.Health.CurrentHp < target.Health.MaxHp);

        Press(Key.E);
        Assert.False(Hero.Weapons.IsEquipped);
        // The dot product with the forward direction measures only the way ahead, so a weapon
        // dropped at his feet or behind him fails.
        Assert.True(Vector3.Dot(Hero.Weapons.LastDroppedWeapon!.Transform.Position - Hero.Body.Position, Hero.Body.Forward) > 0.5f);
        Assert.DoesNotContain("hero's", Press(Key.MouseLeft));
        Assert.Empty(_fight.Log.Errors);
    }

    [Theory]
    [InlineData(0.7f, SkillFamilies.Interaction)]
    [InlineData(6, SkillFamilies.Attack)]
    public void Only_a_weapon_within_reach_breaks_off_a_combo(float distance, string running)
    {
        var weapon = Disarm(_fight.AddEnemy("Punk", new(2, 2)));
        Hero.Body.Transform.Position = weapon.Transform.Position with { Y = 0 } - Vector3.UnitZ * 0.7f;
        Press(Key.E);
        // The first press picks the baton up and the second throws it away, which makes it the
        // hero's LastDroppedWeapon.
        Press(Key.E);
        Hero.Body.Transform.Position = Hero.Weapons.LastDroppedWeapon!.Transform.Position with { Y = 0 } - Vector3.UnitZ * distance;
        _fight.Step(5);

        // The fight's own Press is used because the local one would let the attack play out for
        // two seconds before E came.
        _fight.Press(Key.MouseLeft);
        _fight.Press(Key.E);
        Assert.Equal(running, Hero.CombatManager.ActiveSkills.ActiveSkill?.Family);
    }

    [Theory]
    [InlineData("Titan", true)]
    [InlineData("Comet", false)]
    public void A_weapon_on_the_floor_gleams_for_whoever_can_pick_it_up(string hero, bool gleams)
    {
        var fight = new Fight(hero);
        var weapon = fight.AddEnemy("Punk", new(2, 2)).Weapons.DropCurrentWeapon(destroy: false, force: default)!;
        fight.Step(Second);
        Assert.Equal(gleams, weapon.Object.Require<EffectPlayer>().IsEnabled);
    }

    /// <summary>On its way round, the line passes over its owner and must leave him on his feet.</summary>
    [Theory]
    [InlineData(0.9f)]
    [InlineData(2)]
    [InlineData(8)]
    public void A_weapon_that_is_torn_away_hits_its_owner_with_full_force(float distance)
    {
        var fight = new Fight("Lynx", YoYo.Id);
        var enemy = fight.AddEnemy("Thug 2", new(0, distance));
        fight.Player.Hold(Key.MouseRight);
        fight.Step(Second / 2);
        fight.Player.ReleaseAll();
        fight.Step(5 * Second);

        // Takes the loss over the whole skill, so the limits hold for all its hits together, at
        // close range as well as at 8 m.
        Assert.InRange(enemy.Health.MaxHp - enemy.Health.CurrentHp, 42, 100);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_disarmed_marksman_has_a_blow_and_fetches_his_gun_unless_it_is_out_of_reach(bool isOutOfReach)
    {
        var gunman = _fight.AddEnemy("Gunman", new(0, 4));
        var skills = gunman.CombatManager.SkillTaskManager;
        var gun = Disarm(gunman);
        // Without the gun, the skill he has ready must be one for close range.
        Assert.False(skills.GetPreparedSkill()!.IsRange);
        if (isOutOfReach) gun.Transform.Position = new(25, 0.3f, 0);

        // Started by hand, so the result depends on the fetching itself and not on when the AI
        // would choose it.
        var fetch = skills.GetPreparedSkill(SkillFamilies.Interaction)!;
        fetch.Use();
        _fight.Step(5 * Second);

        Assert.Equal(isOutOfReach ? SkillStatus.Failed : SkillStatus.Success, fetch.Status);
        Assert.Equal(!isOutOfReach, gunman.Weapons.IsEquipped);
        // Must be gone after a failure too, or he would still count as being moved by force.
        Assert.False(gunman.State.Attributes.Has(UnitAttributesUtility.ForceMoving));
    }

    [Fact]
    public void In_a_level_an_enemy_goes_for_his_weapon_by_himself()
    {
        // A real level with a single punk as its only wave, so that Single finds him below.
        var battle = new PlayedBattle(level: 1, seed: 1, write: units => new()
        {
            AssetName = "one punk",
            Phases =
            [
                new WavesPhaseConfig(new WaveConfig
                {
                    InstantSpawnOnPoints = true, Units = [new() { SpawnPoint = new("inside"), Preset = units.Of(Punk.First) }],
                }),
            ],
        });
        battle.World.Loop.StepFrames(Second / 2);
        var weapons = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy.Single().Unit.Weapons;
        // Also proves that he was armed, since the later check would otherwise say nothing about
        // fetching.
        Assert.NotNull(weapons.DropCurrentWeapon(destroy: false, new(4, 4, 0)));

        // No skill is started from here on; he has ten seconds to get the weapon by his own
        // decision.
        battle.World.Loop.StepFrames(10 * Second);

        Assert.True(weapons.IsEquipped);
    }

    [Fact]
    public void A_gun_that_is_lost_while_aiming_fires_nothing_and_stays_on_the_floor()
    {
        var gunman = _fight.AddEnemy("Gunman", new(0, 6));
        gunman.CombatManager.SkillTaskManager.GetPreparedSkill()!.Use();
        // Half a second is meant to fall within the aiming, before the shot.
        _fight.Step(Second / 2);

        var gun = gunman.Weapons.DropCurrentWeapon(destroy: false, Vector3.Zero)!;
        _fight.Step(3 * Second);

        // A weapon in someone's hand would hang from a parent transform.
        Assert.Null(gun.Transform.Parent);
        Assert.Equal(Hero.Health.MaxHp, Hero.Health.CurrentHp);
    }

    [Fact]
    public void The_dead_let_go_of_their_weapons()
    {
        var punk = _fight.AddEnemy("Punk", new(0, 3));
        SkillTrial.Kill(punk);
        _fight.Step(Second);
        Assert.NotNull(punk.Weapons.LastDroppedWeapon);
    }

    /// <summary>
    /// The enemy must be armed. His weapon is remembered before the hit, because afterwards it is
    /// no longer the current one. Three seconds leave time for the weapon to fall and for him to
    /// get up.
    /// </summary>
    private WeaponController Disarm(IUnit enemy)
    {
        var weapon = enemy.Weapons.CurrentWeapon!;
        enemy.TakeHit(Hits.Finisher(Move.HighKick, 1));
        _fight.Step(3 * Second);
        Assert.Same(weapon, enemy.Weapons.LastDroppedWeapon);
        Assert.Null(enemy.Animator.SelectedSkin!.Weapon);
        return weapon;
    }

    /// <summary>Returns the key of the skill that it has started, after that has played out.</summary>
    private string? Press(Key key)
    {
        // A few frames let a change of position just before the call take effect.
        _fight.Step(5);
        _fight.Press(key);
        // Read before the two seconds pass, as the skill would be over by then. It is null if the
        // key started nothing, which fails a StartsWith check but passes DoesNotContain.
        var started = Hero.CombatManager.ActiveSkills.ActiveSkill?.Key;
        _fight.Step(2 * Second);
        return started;
    }
}
