/*
 * Checks what hits, throws, falls and poison do to the unit that suffers them. The constructor
 * sets up a fight with one enemy, and xUnit builds the class anew for each test case, so no case
 * inherits a position or a reaction from another. A test brings the victim into trouble, steps the
 * simulation by frames until that should be over, and often expects Leftovers.Find to return null.
 * Throws go through StartThrow, which relies on the skill given to the shared fight.
 */
using Arena.Game.Combat.Reactions;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Motion;
using Arena.Game.Skills.Heroes.Webs.Throws;

namespace Arena.Content.Tests.Skills;

/// <summary>A victim who never recovers can't be beaten, and the level can't be won.</summary>
public class VictimTests
{
    /// <summary>
    /// Counted in frames, as Fight.Step takes them: at 60 a second, twice the rate of SkillTrial.
    /// </summary>
    private const int Second = 60;

    private readonly Fight _fight = new("Titan", HammerThrow.Id);
    private readonly IUnit _enemy;

    public VictimTests() => _enemy = _fight.AddEnemy("Brute", new(0, 4));

    /// <summary>On the very rim the capsule is carried, although the ground check finds nothing at his feet.</summary>
    [Fact]
    public void Wherever_he_comes_down_on_the_rim_of_a_crate_he_stands()
    {
        var crate = _fight.Ground.PlaceCrate(_enemy.Body.Position + Vector3.UnitX * 2).Transform.Position;
        // Steps of 5 mm try some sixteen landing places across the rim. The same enemy is used
        // throughout, so he must have recovered from one fall before the next.
        for (var offset = 0.78f; offset < 0.86f; offset += 0.005f)
        {
            _enemy.Body.Transform.Position = crate + new Vector3(offset, 1.2f, 0);
            _fight.Step(Second);
            Assert.Null(Leftovers.Find(_enemy));
        }
    }

    /// <summary>Beside a crate he counts as on the ground, so whatever stops his walk also stops his rise.</summary>
    [Fact]
    public void A_knockdown_against_a_crate_ends()
    {
        // The minus sign puts the crate 1.1 m behind his back.
        _fight.Ground.PlaceCrate(_enemy.Body.Position - _enemy.Body.Forward * 1.1f);
        // Without his AI he can't walk away from the crate by himself.
        _enemy.Body.Transform.Object.Require<EnemyController>().EnableAI = false;

        _enemy.TakeHit(Hits.Finisher(Move.HighKick, 1));
        _fight.Step(5 * Second);

        Assert.Null(Leftovers.Find(_enemy));
    }

    /// <summary>Just above the floor he no longer counts as in the air.</summary>
    [Theory]
    [InlineData("Stunned", false, 1)]
    [InlineData("FlyingUp", true, 1)]
    [InlineData("FlyingUp", true, 200)]
    [InlineData("FlyingDown", true, 1)]
    [InlineData("FlyingDown", false, 1)]
    [InlineData("StandingUp", false, 1)]
    [InlineData("StandingUp", false, 200)]
    public void Poison_hurts_whoever_is_off_balance_and_leaves_him_to_it(string state, bool isInAir, int damage)
    {
        var attributes = _enemy.State.Attributes;
        _enemy.TakeHit(state == "Stunned" ? Hits.Special(Move.HighKick, 1, Outcomes.Stun(4)) : Hits.Finisher(Move.HighKick, 1));
        // Waits up to 300 frames for the wanted moment. The assertion after the loop tells a match
        // from a timeout.
        for (var frame = 0; frame < 5 * Second && !IsThere(); frame++) _fight.Step();
        Assert.True(IsThere());
        // Read only now, so that the damage of the hit that unbalanced him is not counted.
        var (reactions, health) = (_enemy.CombatManager.ReactionManager, _enemy.Health.CurrentHp);
        var reaction = reactions.ActiveReactions.Single();

        // With 50 health left, 1 damage must leave 49 and the same reaction object, while 200 must
        // leave 0 and, in the end, the Dead attribute.
        _enemy.TakeHit(Hits.Poison(damage, Color.White));
        Assert.Equal(Math.Max(health - damage, 0), _enemy.Health.CurrentHp);
        if (damage < health) Assert.Same(reaction, reactions.ActiveReactions.Single());

        _fight.Step(6 * Second);
        Assert.Equal(damage > health, attributes.Has(UnitAttributesUtility.Dead));
        Assert.Null(Leftovers.Find(_enemy));

        // Both conditions are needed, because FlyingDown is tested in the air as well as just
        // above the floor.
        bool IsThere() => attributes.Has(new(state)) && attributes.Has(UnitAttributesUtility.InAir) == isInAir;
    }

    /// <summary>
    /// Picks the skills by their abilities, so a new skill with a counter reaction is covered
    /// without a change here.
    /// </summary>
    public static TheoryData<SkillDefinition> Counters =>
        new(HeroList.Skills.Where(skill => skill.Abilities().Any(ability => ability is PassiveAbility { CounterReaction: not null })));

    [Theory]
    [MemberData(nameof(Counters))]
    public void No_skill_answers_poison(SkillDefinition skill)
    {
        var hero = new Fight(HeroList.OwnerOf(skill).Figure.Name, skill.Id).Hero;
        var health = hero.Health.CurrentHp;
        for (var tick = 1; tick <= 6; tick++)
        {
            // No frame passes between the ticks. Health must still drop by 3 each time, 18 in all,
            // with the poison as the sole active reaction.
            hero.TakeHit(Hits.Poison(3, Color.White));
            Assert.Equal(health - 3 * tick, hero.Health.CurrentHp);
            Assert.IsType<PoisonHitReaction>(hero.CombatManager.ReactionManager.ActiveReactions.Single());
        }
    }

    [Fact]
    public void Thrown_from_the_top_of_a_crate_he_stays_above_the_floor()
    {
        var place = _enemy.Body.Position + _enemy.Body.Forward * 1.2f;
        _fight.Ground.PlaceCrate(place);
        _fight.Hero.Body.Transform.Position = place + Vector3.UnitY;
        _fight.Step(Second);

        StartThrow();
        // Checked in every frame, since a dip through the floor could be over by the end of the
        // flight.
        for (var frame = 0; frame < 6 * Second; frame++)
        {
            _fight.Step();
            Assert.True(_enemy.Body.Position.Y > -0.1f);
        }
    }

    /// <summary>Half of the circle lies behind the wall.</summary>
    [Theory]
    [InlineData("Thug", 0.4f)]
    [InlineData("Thug", 1.5f)]
    [InlineData("Thug 2", 0.4f)]
    public void Whirled_round_beside_a_wall_neither_he_nor_his_weapon_jumps(string name, float gap)
    {
        var fight = new Fight("Lynx", YoYo.Id);
        var hero = fight.Hero.Body;
        // Aims 40 m behind the hero and lets Confine cut the way short, so that his place follows
        // from the wall and the gap.
        hero.Transform.Position = WallClearance.Confine(fight.World, hero.Position, hero.Position - hero.Forward * 40, gap);
        var enemy = fight.AddEnemy(name, new(0, 2.2f));
        // An armed enemy is followed by his weapon, an unarmed one by his body.
        var flying = enemy.Weapons.CurrentWeapon?.Transform ?? enemy.Body.Transform;
        fight.Player.Hold(Key.MouseRight);
        fight.Step(Second / 2);
        fight.Player.ReleaseAll();
        // Without a running skill the loop below would check nothing and the test would pass.
        Assert.True(fight.Hero.CombatManager.ActiveSkills.HasActive);

        while (fight.Hero.CombatManager.ActiveSkills.HasActive)
        {
            var before = flying.Position;
            fight.Step();
            // At 60 frames a second, 0.6 m a frame allows 36 m/s.
            Assert.InRange(Vector3.Distance(before, flying.Position), 0, 0.6f);
        }
    }

    [Fact]
    public void Thrown_and_not_knocked_down_by_the_fall_he_leaves_the_pose_of_his_flight()
    {
        StartThrow();
        // Applied only once the throw is running, so that it affects the fall and not the start of
        // the throw.
        _enemy.State.Attributes.Apply(DamageChains.Unshakable);

        _fight.Step(8 * Second);

        Assert.Null(Leftovers.Find(_enemy));
    }

    [Fact]
    public void The_boss_is_too_heavy_for_a_rope_between_his_stages_too()
    {
        var boss = _fight.AddEnemy("Furnace", new(3, 0));
        _fight.Step(Second);

        // Losing 40 % of his health at one blow is what brings the boss between two stages.
        boss.TakeHit(Hits.Light(Move.Jab, boss.Health.MaxHp * 0.4f));
        _fight.Step(5);

        Assert.True(boss.State.Attributes.Has(UnitAttributesUtility.Invulnerable));
        Assert.True(boss.State.Attributes.Has(DamageChains.Unshakable));
    }

    /// <summary>
    /// Holds the button for 45 frames and lets go. The product is taken from left to right; with 3
    /// / 4 computed first, integer division would make it 0. The assertion stops a test whose throw
    /// never began.
    /// </summary>
    private void StartThrow()
    {
        _fight.Player.Hold(Key.MouseRight);
        _fight.Step(Second * 3 / 4);
        _fight.Player.ReleaseAll();
        Assert.IsType<WebThrowSkill>(_fight.Hero.CombatManager.ActiveSkills.ActiveSkill);
    }
}
