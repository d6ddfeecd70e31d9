using Arena.Content.Tests.Units;
using Arena.Engine.Drawing;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Heroes.Finishers;

namespace Arena.Content.Tests.Combat;

/// <summary>What a watcher sees of a blow, and that the fight takes no notice of it.</summary>
public class BlowTests
{
    private readonly UnitFixture _stage = new();
    private readonly IUnit _hero;
    private readonly IUnit _thug;
    private readonly FigureRenderer _victim;

    public BlowTests()
    {
        _hero = _stage.Ground.EnterHero("Lynx");
        _hero.Body.Forward = Vector3.UnitZ;
        _thug = _stage.Ground.EnterEnemy("Thug", _hero.Body.Position + new Vector3(0, 0, 1.2f));
        _victim = _thug.Animator.SelectedSkin!;
        _stage.Step(10);
    }

    private Transform View => _stage.World.Drawing.MainCamera!.Transform;

    [Fact]
    public void A_victim_stands_still_for_a_moment_and_then_catches_up()
    {
        _hero.CombatManager.TrySendDamage(Hits.Finisher("high kick", 8));
        _stage.Step();
        var struck = _victim.Joint(Bone.Chest);
        Assert.Equal(0.92f, _victim.Flash.A, 0.01f);
        Assert.InRange(View.LocalPosition.Length(), 0.05f, 0.12f);

        _stage.Step(5);
        Assert.InRange(Vector3.Distance(struck, _victim.Joint(Bone.Chest)), 0, 0.06f);
        Assert.InRange(Vector3.Distance(struck, BoneOf(_thug)), 0.2f, 1);

        _stage.Step(8);
        Assert.InRange(Vector3.Distance(_victim.Joint(Bone.Chest), BoneOf(_thug)), 0, 0.01f);
        Assert.Equal((0, Vector3.Zero, false), (_victim.Flash.A, _victim.Shift, _victim.IsHeld));
        _stage.Step(180);
        Assert.Equal((Vector3.Zero, Quaternion.Identity), (View.LocalPosition, View.LocalRotation));
    }

    [Fact]
    public void No_other_blow_shakes_the_view_as_much_as_a_finishers_last()
    {
        var last = Accolade.Skill.Abilities().OfType<ActiveAbility>().Select(ability => ability.Model)
            .OfType<ContiniousAttacksSkillModel>().Single().Combo.Attacks[^1];
        DamageObject[] hits = [Hits.Light("jab", 8), Hits.Finisher("high kick", 8), Hits.Light("jab", 100), last];
        var shaken = hits.Select(Shake).ToList();
        Assert.Equal(shaken.Order(), shaken);

        float Shake(DamageObject hit)
        {
            var victim = _stage.Ground.EnterEnemy("Thug", _hero.Body.Position + new Vector3(0, 0, 1.2f));
            _hero.CombatManager.SendDamage(hit, [victim]);
            _stage.Step();
            var offset = View.LocalPosition.Length();
            _stage.Step(240);
            victim.Body.Destroy();
            return offset;
        }
    }

    /// <summary>Whatever else a blow carries with it.</summary>
    [Fact]
    public void Only_whoever_more_than_flinches_turns_all_white()
    {
        var jab = Hits.Light("jab", 8);
        jab.Reactions = new(new HitReactionData());
        _hero.CombatManager.TrySendDamage(jab);
        _stage.Step();
        Assert.Equal(0.55f, _victim.Flash.A, 0.01f);
    }

    /// <summary>More flashes in a second than three can bring on a seizure, whoever of a crowd it is that flashes.</summary>
    [Fact]
    public void Rapid_blows_are_three_flashes_in_a_second()
    {
        var other = _stage.Ground.EnterEnemy("Thug", _hero.Body.Position + new Vector3(1, 0, 1.2f));
        IUnit[] victims = [_thug, other];
        var flashes = 0;
        for (var frame = 0; frame < 60; frame++)
        {
            var before = victims.Sum(WhitenessOf);
            if (frame % 5 == 0) _hero.CombatManager.SendDamage(Hits.Light("jab", 1), [victims[frame / 5 % 2]]);
            _stage.Step();
            if (victims.Sum(WhitenessOf) > before) flashes++;
        }

        Assert.Equal(3, flashes);

        static float WhitenessOf(IUnit unit) => unit.Animator.SelectedSkin!.Flash.A;
    }

    [Fact]
    public void The_last_one_falls_in_front_of_rays_and_everybody_else_is_back_afterwards()
    {
        var witness = _stage.Ground.EnterEnemy("Brute", _hero.Body.Position + new Vector3(3, 0, 3)).Animator.SelectedSkin!;
        _thug.State.SpendHealth(55);
        _hero.CombatManager.TrySendDamage(Hits.Light("jab", 8));
        _stage.Step(2);
        Assert.Equal((false, true), (witness.IsVisible, _victim.IsVisible));
        Assert.InRange(_stage.World.Clock.TimeScale, 0, 0.02f);
        _stage.Step(5);
        Assert.True(witness.IsVisible);
        _stage.Step(90);
        Assert.Equal(1, _stage.World.Clock.TimeScale);
    }

    private static Vector3 BoneOf(IUnit unit) => unit.Animator.GetBone(Bone.Chest).Position;
}
