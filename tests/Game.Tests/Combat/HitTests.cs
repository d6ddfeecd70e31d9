/*
 * Follows hits from the attacker to the victim's health, reactions and death. Tests put units on a
 * CombatStage and either call TakeHit on the victim, which runs its handler chain, or
 * TrySendDamage on the attacker, which first looks for targets in reach and then runs the sender
 * chain. Outcomes are read from the units, from the messages in Heard and from what the fake
 * animator has shown. Heard keeps growing, so a test that goes through several stages clears it or
 * compares the whole list.
 */
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Signals;
using Arena.Game.Units.Stats;
using static Arena.Game.Units.Attributes.DamageAttributesUtility;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Combat;

public class HitTests
{
    /// <summary>
    /// The name has to match the attribute in the CanDamagePierce condition that CombatStage gives
    /// to its units.
    /// </summary>
    private static readonly DamageAttribute Piercing = new(nameof(Piercing));

    private readonly CombatStage _ring = new();

    /// <summary>
    /// The victim is an enemy in each case. A hit from its own team misses unless marked
    /// IgnoreTeam, one from nobody lands, and Piercing overcomes Invulnerable.
    /// </summary>
    [Theory]
    [InlineData(UnitType.Player, "", "", true)]
    [InlineData(UnitType.Enemy, "", "", false)]
    [InlineData(UnitType.Enemy, "IgnoreTeam", "", true)]
    [InlineData(null, "", "", true)]
    [InlineData(UnitType.Player, "", "Invulnerable", false)]
    [InlineData(UnitType.Player, "Piercing", "Invulnerable", true)]
    public void Lands_on_whom_it_may(UnitType? from, string mark, string state, bool lands)
    {
        var enemy = _ring.Add(UnitType.Enemy);
        if (state.Length > 0) enemy.State.Attributes.Apply(new(state));
        var attacker = from is { } team ? _ring.Add(team) : null;
        enemy.TakeHit(CombatStage.Hit(attacker, 10, new DamageAttribute(mark)));
        Assert.Equal(lands ? 90 : 100, enemy.State.Health.Value);
        Assert.Equal([$"{from ?? UnitType.Enemy} Enemy {(lands ? "Damage 10" : "Miss 0")}"], _ring.Heard);
    }

    /// <summary>
    /// A player loses the whole part, so 9.99 costs 9. An enemy's loss is rounded to the nearest
    /// number with halves going to the even one: 9.5 costs 10 and 8.5 costs 8. A loss of 0 sends no
    /// message at all.
    /// </summary>
    [Theory]
    [InlineData(UnitType.Player, 9.99f, 91, "9")]
    [InlineData(UnitType.Enemy, 9.5f, 90, "10")]
    [InlineData(UnitType.Enemy, 8.5f, 92, "8")]
    [InlineData(UnitType.Enemy, 0.3f, 100, "")]
    public void Costs_whole_points(UnitType team, float damage, int left, string shown)
    {
        var unit = _ring.Add(team);
        unit.TakeHit(CombatStage.Hit(null, damage));
        Assert.Equal(left, unit.State.Health.Value);
        Assert.Equal(shown, _ring.Heard.SingleOrDefault()?.Split(' ')[^1] ?? "");
    }

    [Fact]
    public void Goes_from_who_stands_in_reach_to_his_own_chain()
    {
        var hero = _ring.Add(UnitType.Player);
        hero.FakeStats.Values[StatsUtility.BASE_DAMAGE_MULTIPLIER] = 1.5f;
        hero.State.ReceiveAttackPower(60);
        var near = _ring.Add(UnitType.Enemy, new(0.3f, 0, 1));
        var other = _ring.Add(UnitType.Enemy, new(-0.3f, 0, 1));
        var far = _ring.Add(UnitType.Enemy, new(0, 0, 4));
        var crate = new Crate();
        // The crate is in reach too: it takes its one hit below but is not among the units that
        // TrySendDamage returns.
        Place(crate, new(0, 0.5f, 0.9f));

        var authored = CombatStage.Hit(null, 10);
        authored.Data.Focus = 7;
        // Sorted by falling X, so that the test does not depend on the order in which targets are
        // found: 0.3 comes before -0.3.
        Assert.Equal([near, other], hero.CombatManager.TrySendDamage(authored)
            .Order(Comparer<IUnit>.Create((a, b) => b.Body.Position.X.CompareTo(a.Body.Position.X))));
        // Attack power 60 falls into the upper focus range, so 10 × 1.5 × 3 makes 45 and leaves 55
        // of 100.
        Assert.Equal((55, 55, 100), (near.State.Health.Value, other.State.Health.Value, far.State.Health.Value));
        // The focus of 7 is earned once for the blow, 60 + 7, although it met two enemies.
        Assert.Equal(67, hero.State.AttackPower.Value);
        Assert.Same(hero, near.Stats.LastHit!.Damage.TemporaryData.Inflictor);
        Assert.Equal(1, crate.HitCount);
        // The hit passed in stays as it was written, which lets the same object be sent again
        // below.
        Assert.Null(authored.TemporaryData.Inflictor);

        _ring.Heard.Clear();
        // With his back to them he reaches nobody. The miss is then reported with the hero as both
        // sender and victim.
        hero.Transform.EulerAngles = new(0, 180, 0);
        Assert.Empty(hero.CombatManager.TrySendDamage(authored));
        Assert.Equal(["Player Player Miss 0"], _ring.Heard);
    }

    [Fact]
    public void Reaches_a_hero_who_is_using_a_skill_but_no_enemy_who_is()
    {
        var hero = _ring.Add(UnitType.Player);
        var enemy = _ring.Add(UnitType.Enemy, new(0, 0, 0.8f));
        // Turned round to face the hero, who stands at the origin.
        enemy.Transform.EulerAngles = new(0, 180, 0);
        UnitUtils.UseSkillLayer(hero.Body);
        UnitUtils.UseSkillLayer(enemy.Body);
        Assert.Equal([hero], enemy.CombatManager.TrySendDamage(CombatStage.Hit(null, 1)));
        Assert.Empty(hero.CombatManager.TrySendDamage(CombatStage.Hit(null, 1)));
    }

    /// <summary>
    /// A plain hit makes its victim flinch and KnockDown throws it over. Reactions written into the
    /// hit take the place of the flinch.
    /// </summary>
    [Theory]
    [InlineData("", nameof(HitReaction))]
    [InlineData("KnockDown", nameof(KnockdownReaction))]
    [InlineData("reactions", nameof(StunnReaction))]
    public void Starts_what_its_victim_goes_through(string mark, string expected)
    {
        var enemy = _ring.Add(UnitType.Enemy);
        var hit = CombatStage.Hit(_ring.Add(UnitType.Player), 1, new DamageAttribute(mark));
        if (mark == "reactions") hit.Reactions = new(new StunnReactionData { RecoveryDuration = 1 });
        enemy.TakeHit(hit);
        Assert.Equal(expected, enemy.CombatManager.ReactionManager.ActiveReactions.Single().GetType().Name);
    }

    [Fact]
    public void Is_answered_by_whoever_follows_a_rule()
    {
        // The unit must be Alert, the damage may be anything, and the third condition is a veto: a
        // Piercing hit is not answered.
        var rule = new CounterReactionLaunchCondition(
            new UnitAttributesCondition(new AttributesCondition(new("Alert"), AttributeConditionOperator.Included)),
            new DamageAttributesAndCondition(), new DamageAttributeCondition(Piercing, AttributeConditionOperator.Included));
        // Kinds are matched without regard to case, "evade" to "EVADE" and "Block" to "block". An
        // entry without a condition does not launch.
        _ring.Rules.AddRange([new(new("evade"), rule), new(new("Block"), rule), new(new("never"), null)]);
        var enemy = _ring.Add(UnitType.Enemy);
        enemy.CombatManager.CounterReactions.Add(new(new("EVADE"), new WaitForSecondsReactionData { Duration = 1 }));
        enemy.CombatManager.CounterReactions.Add(new(new("block"), new StunnReactionData { RecoveryDuration = 1 }));
        var signals = new List<string>();
        enemy.Events.Subscribe<StartCounterReactionSignal>(signal => signals.Add(signal.ReactionType.Name));
        enemy.Events.Subscribe<TakeDamageSignal>(signal => signals.Add(signal.IsInterrupt.ToString()));

        enemy.TakeHit(CombatStage.Hit(null, 1));
        Assert.IsType<HitReaction>(enemy.CombatManager.ReactionManager.ActiveReactions.Single());
        // Ends the flinch from the first hit, so that the reaction found next can only come from
        // the second.
        enemy.CombatManager.ReactionManager.InterruptAll();

        enemy.State.Attributes.Apply(new("Alert"));
        enemy.TakeHit(CombatStage.Hit(null, 1));
        Assert.IsType<WaitForSecondsReaction>(enemy.CombatManager.ReactionManager.ActiveReactions.Single());
        // The first hit is not answered and interrupts. The second announces both matching rules
        // in their order, while the reaction of the first one is active, and then reports that it
        // did not interrupt.
        Assert.Equal(["True", "evade", "Block", "False"], signals);

        enemy.TakeHit(CombatStage.Hit(null, 1, Piercing));
        Assert.IsType<HitReaction>(enemy.CombatManager.ReactionManager.ActiveReactions.Single());
    }

    [Fact]
    public void The_last_enemy_dies_slowly_and_a_combo_ends_on_the_floor()
    {
        var hero = _ring.Add(UnitType.Player);
        var enemy = _ring.Add(UnitType.Enemy, health: 5);
        enemy.TakeHit(CombatStage.Hit(hero, 12));
        Assert.True(enemy.State.Attributes.Has(Dead));
        // The message shows the full 12 although only 5 points were left, and it is heard twice.
        Assert.Equal(["Player Enemy Damage 12", "Player Enemy Damage 12", "finish"], _ring.Heard);
        Assert.Contains("SlowMotion", enemy.FakeAnimator.Shown);

        // Added only after the first has died, which had to be the last enemy for the slow motion
        // to play.
        var other = _ring.Add(UnitType.Enemy, health: 5);
        other.TakeHit(CombatStage.Hit(hero, 12, ComboFinished));
        // The knockdown still has to play, so the unit is only Dying; death is left to the
        // reaction.
        Assert.Equal((true, false), (other.State.Attributes.Has(Dying), other.State.Attributes.Has(Dead)));
        Assert.IsType<KnockdownReaction>(other.CombatManager.ReactionManager.ActiveReactions.Single());
    }

    [Fact]
    public void A_plain_hit_on_the_last_enemy_at_no_health_plays_the_slow_motion_too()
    {
        var enemy = _ring.Add(UnitType.Enemy, health: 5);
        // Takes the health directly, past the handler chain, so the enemy stands at 0 without
        // having died.
        enemy.Health.Subtract(5);
        enemy.TakeHit(CombatStage.Hit(_ring.Add(UnitType.Player), 3));
        Assert.True(enemy.State.Attributes.Has(Dead));
        Assert.Contains("SlowMotion", enemy.FakeAnimator.Shown);
    }

    [Fact]
    public void Unset_counter_reaction_kinds_do_not_match()
    {
        var enemy = _ring.Add(UnitType.Enemy);
        enemy.CombatManager.CounterReactions.Add(new(default, new WaitForSecondsReactionData { Duration = 1 }));
        // Both kinds are default and would be equal by value, yet the stored reaction must not
        // start.
        enemy.CombatManager.CounterReactions.Run(new(default, null));
        Assert.False(enemy.CombatManager.ReactionManager.HasActive);
    }

    [Fact]
    public void A_reaction_without_data_does_not_begin()
    {
        var reaction = _ring.Add(UnitType.Enemy).CombatManager.ReactionManager.GetReaction<WaitForSecondsReaction>();
        reaction.Begin(null);
        reaction.Begin();
        Assert.Equal(SkillStatus.Inactive, reaction.Status);
    }

    /// <summary>The hit leaves the death to a reaction that it then does not start, since it stops nobody.</summary>
    [Fact]
    public void Kills_also_where_no_reaction_is_left_to_do_it()
    {
        var enemy = _ring.Add(UnitType.Enemy, health: 5);
        var combat = (Game.Combat.CombatManager)enemy.CombatManager;
        // Builds the manager again from the parts it already has and swaps only the skills
        // manager, so that a skill is active when the hit arrives.
        combat.Build(combat.ReactionManager, new FakeSkillsManager { ActiveSkill = new FakeSkill() },
            combat.PassiveSkills, combat.CounterReactions, combat.SkillTaskManager);
        var hit = CombatStage.Hit(_ring.Add(UnitType.Player), 12);
        hit.Reactions = new(new GroundHitReactionData());
        enemy.TakeHit(hit);
        Assert.True(enemy.State.Attributes.Has(Dead));
    }

    private void Place(Component thing, Vector3 position)
    {
        // The object gets its layer, place and collider before it is activated, and a Crate on it
        // can then be found by a blow.
        var sceneObject = new SceneObject(_ring.Arena.World, "thing") { Layer = _ring.Arena.World.Layers[ArenaLayers.DestroyableObject] };
        sceneObject.Transform.Position = position;
        sceneObject.Add(new BoxCollider());
        sceneObject.Add(thing);
        sceneObject.SetActive(true);
    }

    private sealed class Crate : Component, IDamagable
    {
        public int HitCount { get; private set; }

        public void TakeHit(DamageObject damageObject) => HitCount++;
    }
}
