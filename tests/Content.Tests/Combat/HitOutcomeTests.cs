using Arena.Content.Tests.Units;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Reactions;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Tests.Combat;

/// <summary>Blows between two fighters as the game has them.</summary>
public class HitOutcomeTests
{
    private readonly UnitFixture _stage = new();
    private readonly IUnit _hero;
    private readonly IUnit _thug;

    public HitOutcomeTests()
    {
        _hero = _stage.Ground.EnterHero("Lynx");
        _hero.Body.Forward = Vector3.UnitZ;
        _thug = _stage.Ground.EnterEnemy("Thug", _hero.Body.Position + new Vector3(0, 0, 1.2f));
        _stage.Step(10);
    }

    public static TheoryData<string, DamageObject, string> Blows => new()
    {
        { "light", Hits.Light("jab", 8), "Hit" },
        { "finisher", Hits.Finisher("high kick", 8), "Knockdown FallDown GroundHit StandUp" },
        { "launcher", Hits.Special("uppercut", 8, Outcomes.Launch()), "LaunchUp TweenFallDown GroundHit StandUp" },
        { "slam", Hits.Special("hammer", 8, Outcomes.Slam()), "GroundHit StandUp" },
        { "stun", Hits.Special("hook", 8, Outcomes.Stun(1)), "Stunn Stunn" },
        { "cocoon", Hits.Special("web shoot", 8, Outcomes.Cocoon(2)), "WebDisable" },
        { "humbling", Hits.Heavy("genuflect", 8).Humbling(), "HitAndStandUp StandUp" },
        { "disarm", Hits.Special("hook", 8, Outcomes.Disarm()), "DropWeapon Hit" },
    };

    [Theory]
    [MemberData(nameof(Blows))]
    public void Whoever_is_hit_comes_back_to_his_feet(string name, DamageObject hit, string course)
    {
        var reactions = Watch(_thug);
        Assert.Equal([_thug], _hero.CombatManager.TrySendDamage(hit));
        Assert.Equal(52, _thug.Health.CurrentHp);
        for (var i = 0; i < 360 && _thug.CombatManager.ReactionManager.HasActive; i++) _stage.Step();
        _stage.Step(5);

        Assert.Equal((name, course), (name, string.Join(' ', reactions)));
        Assert.Empty(_thug.State.Attributes.Attributes.ToArray());
        Assert.Equal((0, "Enemy", true),
            (MathF.Round(_thug.Body.Position.Y, 2), _stage.World.Layers.NameOf(_thug.Body.Transform.Object.Layer), _thug.Body.Gravity));
        Assert.Empty(_stage.Log.Errors);
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(1, false, false)]
    [InlineData(0, true, true)]
    [InlineData(1, true, false)]
    public void Whoever_was_lifted_comes_down_before_he_lies(float height, bool isSlammed, bool liesAtOnce)
    {
        _thug.Body.Transform.Position += Vector3.UnitY * height;
        _thug.CombatManager.StartReactions(isSlammed ? new GroundHitReactionData() : new FallDownReactionData());
        Assert.Equal(liesAtOnce, _thug.State.Attributes.Has(Laying));
        for (var i = 0; i < 120 && !_thug.State.Attributes.Has(Laying); i++) _stage.Step();
        Assert.Equal(0, _thug.Body.Position.Y, 0.05f);
    }

    [Theory]
    [MemberData(nameof(Blows))]
    public void Whoever_is_killed_is_gone_in_the_end(string name, DamageObject hit, string _)
    {
        _thug.State.SpendHealth(55);
        _hero.CombatManager.TrySendDamage(hit);
        for (var i = 0; i < 600 && _thug.Body.Transform.Object.IsActive; i++) _stage.Step();
        Assert.Equal((name, true, false), (name, _thug.State.Attributes.Has(Dead), _thug.Body.Transform.Object.IsActive));
        Assert.Equal(1, _stage.World.Clock.TimeScale);
        Assert.Empty(_stage.Log.Errors);
    }

    /// <summary>Also where he would have come back to his feet.</summary>
    [Theory]
    [InlineData("light", nameof(HitReaction), 5)]
    [InlineData("finisher", nameof(FallDownReaction), 180)]
    [InlineData("finisher", nameof(StandUpReaction), 5)]
    [InlineData("launcher", nameof(LaunchUpReaction), 240)]
    [InlineData("cocoon", nameof(WebDisableReaction), 5)]
    public void Whoever_is_killed_while_he_suffers_another_blow_dies(string blow, string reaction, int frames)
    {
        _thug.TakeHit((DamageObject)Blows.Single(row => (string)row[0] == blow)[1]);
        for (var i = 0; i < 300 && _thug.CombatManager.ReactionManager.ActiveReactions.Single().GetType().Name != reaction; i++)
            _stage.Step();
        _stage.Step(5);
        _thug.TakeHit(Hits.Light("jab", 100));
        _stage.Step(frames);
        Assert.True(_thug.State.Attributes.Has(Dead));
        Assert.Equal("TransparentUnit", _stage.World.Layers.NameOf(_thug.Body.Transform.Object.Layer));
    }

    [Fact]
    public void A_blocked_blow_is_seen_to_be_blocked()
    {
        var (blocked, words) = (0, new List<CombatMessageType>());
        _thug.Animator.SkinTransform.Object.Require<Animator>().Receive("ShowDefendEffect", _ => blocked++);
        _stage.Ground.Container.Resolve<ICombatMessagesReceiver>().OnMessageReceived += message =>
            words.Add(message.Condition.CombatMessageType);
        _thug.CombatManager.CounterReactions.Add(CounterRules.BlockingAnswer());
        _thug.State.Attributes.Apply(CounterRules.CanBlock);
        _thug.State.Attributes.Apply(MeleeBlocking);
        _thug.TakeHit(Hits.Light("jab", 10));
        _stage.Step(3);
        Assert.Equal((58, 1, 0), (_thug.Health.CurrentHp, blocked, _thug.Animator.SelectedSkin!.Flash.A));
        Assert.Equal([CombatMessageType.Block], words);
    }

    [Fact]
    public void A_blow_that_makes_room_drives_its_victim_back()
    {
        var hit = Hits.Heavy("knee", 8).Marked(DamageAttributesUtility.PullToSource);
        _hero.CombatManager.TrySendDamage(hit);
        _stage.Step(60);
        Assert.True(Vectors.FlatDistance(_hero.Body.Position, _thug.Body.Position) > 2.5f);
    }

    /// <summary>A preset that nobody has given a force of its own still must not hang in the air for ever.</summary>
    [Fact]
    public void A_heavy_one_is_knocked_down_where_he_stands()
    {
        var preset = _thug.Stats.Preset;
        preset.Stats.StaticStats.Clear();
        _stage.Factory.InitUnitStats(preset, _thug);
        var reactions = Watch(_thug);
        _hero.CombatManager.TrySendDamage(Hits.Finisher("high kick", 1));
        _stage.Step(240);
        Assert.Equal("Knockdown FallDown GroundHit StandUp", string.Join(' ', reactions));
        Assert.False(_thug.CombatManager.ReactionManager.HasActive);
    }

    /// <summary>Blown up in the air, or hit again on the floor: nobody keeps a mark or a layer that is not his.</summary>
    [Fact]
    public void Hits_may_follow_each_other_at_any_moment()
    {
        DamageObject[] hits = [.. Blows.Select(row => (DamageObject)row[1])];
        var random = new Random(5);
        for (var i = 0; i < 120; i++)
        {
            _thug.State.ReceiveHealth(100);
            var hit = new DamageObject(hits[random.Next(hits.Length)]) { TemporaryData = { Inflictor = _hero } };
            _thug.TakeHit(hit);
            _stage.Step(random.Next(1, 50));
        }

        _stage.Step(300);
        Assert.Equal("", string.Join(' ', _thug.State.Attributes.Attributes.ToArray()));
        Assert.Equal((0, "Enemy", true, false), (
            MathF.Round(_thug.Body.Position.Y, 2), _stage.World.Layers.NameOf(_thug.Body.Transform.Object.Layer),
            _thug.Body.Gravity, _thug.Body.IsTrigger));
        Assert.Empty(_stage.Log.Errors);
    }

    /// <summary>The same with one who has no health left: whatever happens to him meanwhile, he dies.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Nobody_without_health_stays_on_his_feet(int seed)
    {
        DamageObject[] hits = [.. Blows.Select(row => (DamageObject)row[1])];
        var random = new Random(seed);
        _thug.State.SpendHealth(59);
        for (var i = 0; i < 4; i++)
        {
            _thug.TakeHit(new(hits[random.Next(hits.Length)]) { TemporaryData = { Inflictor = _hero } });
            _stage.Step(random.Next(1, 40));
            if (random.Next(2) == 0) _thug.CombatManager.ReactionManager.InterruptAll();
        }

        _stage.Step(600);
        Assert.True(_thug.State.Attributes.Has(Dead));
    }

    /// <summary>Waves are cleared away whatever their fighters are doing, and others still hold their blows.</summary>
    [Fact]
    public void Whoever_is_cleared_away_is_missed_by_nobody()
    {
        foreach (var row in Blows)
        {
            var hit = (DamageObject)row[1];
            var enemy = _stage.Ground.EnterEnemy("Hood", _hero.Body.Position + new Vector3(0, 0, -1.2f));
            enemy.TakeHit(new(hit) { TemporaryData = { Inflictor = _hero } });
            _hero.TakeHit(new(hit) { TemporaryData = { Inflictor = enemy } });
            _stage.Step(3);
            enemy.Body.Destroy();
            _hero.TakeHit(new(hit) { TemporaryData = { Inflictor = enemy } });
            _stage.Step(60);
        }

        Assert.Empty(_stage.Log.Errors);
    }

    private static List<string> Watch(IUnit unit)
    {
        var begun = new List<string>();
        unit.CombatManager.ReactionManager.ReactionSwitchState += (reaction, status) =>
        {
            if (status == SkillStatus.Running) begun.Add(reaction.GetType().Name.Replace("Reaction", ""));
        };
        return begun;
    }
}
