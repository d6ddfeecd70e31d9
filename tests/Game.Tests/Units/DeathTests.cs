/*
 * Checks how units die, put off their death, revive and are healed by a pickup. Fighter gives a
 * unit of the test arena fake combat and the death handler of its side; tests set attributes and
 * the last hit, call the handler and read attributes, layer and signals. The fighters of a test
 * share one fake for skills and one for reactions. Time passes in frames, 60 to a second.
 */
using Arena.Game.Units.Signals;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Units;

public class DeathTests
{
    private readonly TestArena _arena = new();
    private readonly FakeReactionManager _reactions = new();
    private readonly FakeSkillsManager _skills = new();
    private readonly FakeSounds _sounds = new();

    [Fact]
    public void A_dead_enemy_lies_there_blinks_and_is_gone_after_three_seconds()
    {
        var enemy = Fighter(UnitType.Enemy);
        var deaths = 0;
        enemy.Events.Subscribe<UnitDeathSignal>(() => deaths++);
        // A request alone does not kill: the unit has to be marked as Dying first.
        enemy.DeathHandler.RequestDeath(false);
        Assert.False(enemy.State.Attributes.Has(Dead));

        enemy.State.Attributes.Apply(Dying);
        enemy.DeathHandler.RequestDeath(false);
        // The unit is dead already, so this call must not raise the signal or the interruptions a
        // second time.
        enemy.DeathHandler.Death();
        Assert.Equal((true, 1, 1, 1), (enemy.State.Attributes.Has(Dead), deaths, _skills.InterruptCount, _reactions.InterruptCount));
        Assert.Equal("TransparentUnit", _arena.World.Layers.NameOf(enemy.Object.Layer));
        Assert.Contains("Death True", enemy.FakeAnimator.Shown);

        // Three seconds are 180 frames: after 179 the body is still there, after 184 it is gone.
        _arena.Step(179);
        Assert.True(enemy.Object.IsActive);
        _arena.Step(5);
        Assert.False(enemy.Object.IsActive);
    }

    [Fact]
    public void A_reaction_that_ends_in_death_decides_its_moment_also_while_it_waits()
    {
        var enemy = Fighter(UnitType.Enemy, Dying);
        // A stored reaction with a death validator holds the request back although the unit is
        // Dying. The active one further down has none and does not stand in the way.
        _reactions.Stored.Add(new FakeReaction(HasDeathValidator: true));
        enemy.DeathHandler.RequestDeath(false);
        Assert.False(enemy.State.Attributes.Has(Dead));

        _reactions.Stored.Clear();
        _reactions.Active.Add(new FakeReaction());
        enemy.DeathHandler.RequestDeath(false);
        Assert.True(enemy.State.Attributes.Has(Dead));
    }

    /// <summary>Not every hit names its skill.</summary>
    [Theory]
    [InlineData(SkillStatus.Success, true)]
    [InlineData(SkillStatus.Failed, true)]
    [InlineData(SkillStatus.Success, false)]
    public void Death_may_wait_for_the_skill_that_killed(SkillStatus end, bool isNamed)
    {
        var enemy = Fighter(UnitType.Enemy, Dying);
        var skill = new FakeSkill();
        _skills.ActiveSkill = skill;
        // When the hit names no skill, it is looked for at the inflictor. He is a Fighter too and
        // so shares _skills, where the skill is active.
        enemy.Stats.LastHit =
            new(new() { TemporaryData = { Skill = isNamed ? skill : null, Inflictor = isNamed ? null : Fighter(UnitType.Player) } }, 0, 0);
        enemy.DeathHandler.RequestDeath(true);
        // Asking again while the wait is on must not leave a second listener behind, which IsHeard
        // would betray at the end.
        enemy.DeathHandler.RequestDeath(true);
        Assert.Equal((false, true), (enemy.State.Attributes.Has(Dead), enemy.DeathHandler.IsWaitingForSkill));

        // The change of status is what brings death, within this assignment and without a frame. A
        // failed skill counts as ended too.
        skill.Status = end;
        Assert.True(enemy.State.Attributes.Has(Dead));
        Assert.False(skill.IsHeard);
    }

    [Fact]
    public void Whoever_is_cleared_away_before_his_death_is_not_killed_any_more()
    {
        var enemy = Fighter(UnitType.Enemy, Dying);
        var skill = new FakeSkill();
        var deaths = 0;
        enemy.DeathHandler.OnDead += () => deaths++;
        enemy.Stats.LastHit = new(new() { TemporaryData = { Skill = skill } }, 0, 0);
        enemy.DeathHandler.RequestDeath(true);
        enemy.Object.Destroy();
        // No frame has run since Destroy, so destroying the unit must itself have cut the tie to
        // the skill.
        skill.Status = SkillStatus.Success;
        Assert.Equal(0, deaths);
    }

    [Fact]
    public void A_killing_hit_without_a_skill_kills_at_once_and_leaves_nothing_to_stop()
    {
        var enemy = Fighter(UnitType.Enemy, Dying);
        enemy.Stats.LastHit = new(new(), 0, 0);
        enemy.DeathHandler.RequestDeath(true);
        Assert.Equal((true, false), (enemy.State.Attributes.Has(Dead), enemy.DeathHandler.IsWaitingForSkill));
        // Nobody is waiting any more, and the call has to pass without an exception.
        enemy.DeathHandler.StopDeathRequest();
    }

    [Fact]
    public void A_hero_who_died_lying_down_stands_up_revived_and_cannot_be_hurt_for_two_seconds()
    {
        var hero = Fighter(UnitType.Player, Dying, Laying);
        hero.State.SpendHealth(100);
        hero.IsActive = false;
        hero.DeathHandler.Death();
        // He is Laying already, so the animation of falling down is left out, while the sound
        // still plays.
        Assert.DoesNotContain("Death True", hero.FakeAnimator.Shown);
        Assert.Equal(["playerDeath"], _sounds.Played);

        hero.DeathHandler.Revive();
        Assert.Equal((true, 100, "Player"), (hero.IsActive, hero.State.Health.Value, _arena.World.Layers.NameOf(hero.Object.Layer)));
        // Each attribute is written with a bar in front, so the text also proves that Dying,
        // Laying and Dead are gone.
        Assert.Equal("|Invulnerable", string.Concat(hero.State.Attributes.Attributes.ToArray().Select(attribute => $"|{attribute}")));
        Assert.Contains("InterruptToIdle", hero.FakeAnimator.Shown);

        // Two seconds are 120 frames, which lie between this step and the next.
        _arena.Step(119);
        Assert.True(hero.State.Attributes.Has(Invulnerable));
        _arena.Step(5);
        Assert.False(hero.State.Attributes.Has(Invulnerable));
    }

    [Fact]
    public void A_pickup_heals_whichever_hero_comes_near_also_one_who_was_not_there_yet()
    {
        var pickup = new HealthPickup { RestoreHP = 20, PickupSFX = "gulp" };
        pickup.Construct(_sounds);
        var item = new SceneObject(_arena.World, "soup");
        item.Add(pickup);
        item.SetActive(true);
        _arena.Step();

        var former = Hurt(new(5, 0, 0));
        _arena.Step();
        former.Object.Destroy();
        var hero = Hurt(new(1, 0, 0));
        _arena.Step();
        // At a distance of 1 he is still out of reach, while 0.9 turns out to be near enough. The
        // former hero is destroyed by now, so the pickup must not cling to him.
        Assert.Equal(50, hero.State.Health.Value);

        // It is no use to somebody who has just fallen.
        hero.Transform.Position = new(0.9f, 0, 0);
        hero.State.Attributes.Apply(Dying);
        _arena.Step();
        Assert.Equal(50, hero.State.Health.Value);

        hero.State.Attributes.Remove(Dying);
        _arena.Step();
        // 50 and the restored 20 make 70, and the pickup is used up.
        Assert.Equal((70, false), (hero.State.Health.Value, item.IsAlive()));
        Assert.Equal(["gulp"], _sounds.Played);
    }

    private FakeUnit Hurt(Vector3 position)
    {
        var hero = _arena.AddUnit(UnitType.Player, position);
        hero.Object.Tag = "Player";
        hero.State.SpendHealth(50);
        return hero;
    }

    private FakeUnit Fighter(UnitType team, params UnitAttribute[] attributes)
    {
        var unit = _arena.AddUnit(team);
        unit.CombatManager = new FakeCombatManager { ReactionManager = _reactions, ActiveSkills = _skills };
        unit.DeathHandler = team == UnitType.Enemy ? new EnemyDeathHandler(unit) : new PlayerDeathHandler(unit, _sounds);
        foreach (var attribute in attributes) unit.State.Attributes.Apply(attribute);
        return unit;
    }
}
