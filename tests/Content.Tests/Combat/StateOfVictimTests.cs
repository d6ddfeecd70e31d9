using Arena.Content.Skills;
using Arena.Content.Tests.Units;
using Arena.Game.Combat.Damage;
using Arena.Game.Skills.Heroes.Finishers;
using Arena.Game.Skills.Heroes.Ultimate;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Tests.Combat;

/// <summary>The same blow means something else for whoever lies, strikes, reels or is too big for it.</summary>
public class StateOfVictimTests
{
    private readonly UnitFixture _stage = new();
    private readonly IUnit _hero;

    public StateOfVictimTests()
    {
        _hero = _stage.Ground.EnterHero("Lynx");
        _hero.Body.Forward = Vector3.UnitZ;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Most_blows_pass_over_an_enemy_who_lies_there(bool reachesFloor)
    {
        var thug = Enter("Thug");
        thug.TakeHit(Hits.Finisher("hammer", 5));
        while (!thug.State.Attributes.Has(Laying)) _stage.Step();
        _stage.Step(10);
        var hit = Hits.Finisher("floor slam", 5);
        if (reachesFloor) hit.Marked(DamageChains.ReachesFloor);
        thug.TakeHit(hit);
        _stage.Step(10);
        Assert.Equal((reachesFloor ? 50 : 55, reachesFloor), (thug.Health.CurrentHp, thug.Body.Position.Y > 0.3f));
    }

    [Fact]
    public void A_hit_does_not_turn_a_swing_that_it_cannot_stop()
    {
        var boss = Enter("Furnace");
        boss.Body.Forward = Vector3.UnitZ;
        boss.State.Attributes.Apply(UsingSkill);
        _hero.CombatManager.TrySendDamage(Hits.Light("jab", 1));
        Assert.Equal(Vector3.UnitZ, boss.Body.Forward);
        boss.State.Attributes.Remove(UsingSkill);
        _hero.CombatManager.TrySendDamage(Hits.Light("jab", 1));
        Assert.True(boss.Body.Forward.Z < 0);
    }

    [Theory]
    [InlineData("Conductor", "wand", Priorities.Blow, true)]
    [InlineData("Furnace", "fist", Priorities.Leap, true)]
    [InlineData("Conductor", "wand", Priorities.Finisher, false)]
    public void Only_a_finisher_stops_the_swing_of_a_boss(string kind, string key, int priority, bool goesOn)
    {
        var boss = Enter(kind);
        var swing = boss.CombatManager.ActiveSkills.AllSkills.Single(skill => skill.Key.StartsWith($"{key}_"));
        swing.Use();
        var hit = Hits.Light(Move.Jab, 1);
        hit.TemporaryData.Priority = priority;
        boss.TakeHit(hit);
        Assert.Equal(goesOn, swing.Status == SkillStatus.Running);
    }

    /// <summary>The first hits of an ultimate may take him across the border of a stage: the last one still counts.</summary>
    [Fact]
    public void Between_two_stages_a_boss_is_hurt_only_by_what_cost_all_the_power()
    {
        var boss = Enter("Furnace");
        boss.State.Attributes.Apply(Invulnerable);
        boss.TakeHit(Hits.Heavy(Move.Hook, 50));
        Assert.Equal(1, boss.Health.Normalize);

        boss.TakeHit(ModelOf<UltimateSkillModel>(Catastrophe.Skill).Combo.Attacks[^1]);
        var health = boss.Health.Normalize;
        Assert.InRange(health, 0.1f, 0.9f);
        boss.TakeHit(ModelOf<KneeFinishSkillModel>(KneeToMeetYou.Skill).MainDamage);
        Assert.True(boss.Health.Normalize < health);

        static TModel ModelOf<TModel>(SkillDefinition skill) =>
            skill.Abilities().OfType<ActiveAbility>().Select(ability => ability.Model).OfType<TModel>().Single();
    }

    [Fact]
    public void A_brute_tears_himself_loose_from_a_web_in_half_the_time()
    {
        Assert.Equal(SecondsInWeb("Thug") / 2, SecondsInWeb("Brute"), 0.1f);

        float SecondsInWeb(string kind)
        {
            var victim = Enter(kind);
            victim.TakeHit(Hits.Special("web shoot", 1, Outcomes.Cocoon(6)));
            var frames = 0;
            for (; victim.State.Attributes.Has(Stunned); frames++) _stage.Step();
            victim.Body.Destroy();
            return frames / 60f;
        }
    }

    [Fact]
    public void Whoever_still_reels_can_counter_the_next_blow()
    {
        var thug = Enter("Thug");
        thug.TakeHit(Hits.Light("jab", 1));
        _stage.Step(3);
        thug.CombatManager.CounterReactions.Add(CounterRules.BlockingAnswer());
        thug.State.Attributes.Apply(CounterRules.CanBlock);
        thug.TakeHit(Hits.Light("jab", 1));
        Assert.Equal((true, false), (thug.State.Attributes.Has(Stunned), thug.State.Attributes.Has(TakingDamage)));
    }

    /// <summary>Or each blow would meet a hero who still suffers the one before.</summary>
    [Theory]
    [InlineData(Move.Jab, 0.2f, 0.25f)]
    [InlineData(Move.Hook, 0.3f, 0.4f)]
    public void A_hero_recovers_sooner_than_an_enemy(string blow, float shortest, float longest)
    {
        var thug = Enter("Thug");
        Assert.InRange(Suffer(_hero), shortest, longest);
        Assert.True(Suffer(thug) > 0.6f);

        float Suffer(IUnit victim)
        {
            victim.TakeHit(blow == Move.Jab ? Hits.Light(blow, 1) : Hits.Heavy(blow, 1));
            var frames = 0;
            for (; !victim.CanUseSkill; frames++) _stage.Step();
            return frames / 60f;
        }
    }

    /// <summary>He was leaping, or the crate under him breaks.</summary>
    [Fact]
    public void Nobody_flinches_kneels_or_is_tied_up_in_the_air()
    {
        DamageObject[] hits =
        [
            Hits.Light("jab", 1), Hits.Light("jab", 1).Marked(DamageAttributesUtility.PullToSource), Hits.Heavy("genuflect", 1).Humbling(),
            Hits.Special("jab", 1, Outcomes.Stun(3)), Hits.Special("web shoot", 1, Outcomes.Cocoon(3)),
        ];
        foreach (var hit in hits)
        {
            var leaping = Enter("Acrobat");
            leaping.Body.Transform.Position += Vector3.UnitY * 1.5f;
            _hero.CombatManager.TrySendDamage(hit);
            AssertDown(leaping);

            var crate = _stage.Ground.PlaceCrate(_hero.Body.Position + Vector3.UnitX * 3);
            var high = _stage.Ground.EnterEnemy("Thug", crate.Transform.Position + Vector3.UnitY * 1.5f);
            _stage.Step(60);
            Assert.True(high.Body.Position.Y > 0.5f);
            high.TakeHit(hit);
            _stage.Step(3);
            crate.Destroy();
            AssertDown(high);
        }

        void AssertDown(IUnit unit)
        {
            _stage.Step(18);
            Assert.True(unit.CombatManager.ReactionManager.HasActive);
            Assert.Equal(0, unit.Body.Position.Y, 0.1f);
            unit.Body.Destroy();
        }
    }

    private IUnit Enter(string kind)
    {
        var unit = _stage.Ground.EnterEnemy(kind, _hero.Body.Position + new Vector3(0, 0, 1.2f));
        _stage.Step(10);
        return unit;
    }
}
