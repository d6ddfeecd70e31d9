/*
 * Tests the single web skills: strike, yank, air yank, swing, shot, throw and the search for a
 * target. Each test uses a skill on the hero of a WebStage, where a clip takes 30 frames and
 * OneClip is one frame more, then steps frames or raises animation events by hand. The results are
 * read from positions, attributes, ropes and the damage and reactions that the fakes record. Many
 * tests interrupt a skill, because it must then free the enemy and leave nothing behind.
 */
using Arena.Engine.Animation;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Skills.Search;
using static Arena.Game.Tests.Skills.WebStage;
using static Arena.Game.Units.Animation.AnimatorEventsConfig;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Skills;

public class WebSkillTests
{
    private readonly WebStage _stage = new();

    private FakeUnit Hero => _stage.Hero;
    private FakeUnit Enemy => _stage.Enemy;

    [Fact]
    public void A_strike_follows_a_moving_enemy_and_keeps_him_stunned_until_it_lands()
    {
        var strike = _stage.Use(new WebStrikeSkillModel { Jump = { JumpHeight = 2, StrikeDamage = Damage(7) } });
        // Frame 45 is near the top of the jump, where the hero is at the full JumpHeight of 2.
        _stage.Step(OneClip + 14);
        Assert.Equal(2, Hero.Body.Position.Y, 0.1f);
        Assert.True(Enemy.State.Attributes.Has(Stunned));

        // The enemy moves from 5 to 8 metres in mid-flight. The hero lands about one metre short
        // of the new place, so near 7; aiming at the old one would bring him down before 5.
        Enemy.Transform.Position = new(0, 0, 8);
        _stage.Step(18);
        Assert.InRange(Hero.Body.Position.Z, 6.8f, 7.2f);
        Assert.False(Enemy.State.Attributes.Has(Stunned));
        // Hits come from the events and not from the landing, so two events make two hits of 7.
        _stage.Call(CHECK_FOR_HIT);
        _stage.Call(CHECK_FOR_HIT);
        _stage.Step(OneClip);
        Assert.Equal([7, 7], _stage.Hits);
        Assert.Equal(SkillStatus.Success, strike.Status);
    }

    [Fact]
    public void An_interrupted_strike_reports_only_its_failure()
    {
        var strike = _stage.Use(new WebStrikeSkillModel());
        var heard = new List<SkillStatus>();
        // Listening starts after the use, so the list holds just what the interrupt reports: one
        // failure and no success.
        strike.OnSetStatus += heard.Add;
        strike.Interrupt();
        Assert.Equal([SkillStatus.Failed], heard);
        Assert.False(Enemy.State.Attributes.Has(Stunned));
    }

    [Fact]
    public void A_yank_frees_the_hero_before_the_enemy_has_arrived()
    {
        var yank = _stage.Use(new WebYankSkillModel { YankAnimationTimeScale = 0.5f });
        // After 49 frames the hero is free while the enemy is still on his way; 31 frames later he
        // stands 1.4 metres from the hero.
        _stage.Step(OneClip + 18);
        Assert.Equal(SkillStatus.Success, yank.Status);
        Assert.True(Enemy.State.Attributes.Has(TakingDamage));

        _stage.Step(OneClip);
        Assert.Equal(1.4f, Enemy.Body.Position.Z, 0.001f);
        Assert.False(Enemy.State.Attributes.Has(TakingDamage));
        // Assert.Single also proves that the whole yank sends one damage, which carries only the
        // ComboFinished attribute.
        Assert.Equal([DamageAttributesUtility.ComboFinished], Assert.Single(Hero.FakeCombat.Sent).Damage.Data.Attributes);
    }

    /// <summary>
    /// Frame 10 lies within the first clip, before any hit was sent. Frame 41 lies after it, when
    /// two were sent and the pull is on its way.
    /// </summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(OneClip + 10, 2)]
    public void An_interrupted_yank_leaves_the_enemy_where_he_is(int frames, int stuns)
    {
        var yank = _stage.Use(new WebYankSkillModel());
        _stage.Step(frames);
        Assert.False(Enemy.Holds.IsEmpty);
        yank.Interrupt();
        var place = Enemy.Body.Position;
        _stage.Step(OneClip);

        Assert.Equal(place, Enemy.Body.Position);
        // Counted a whole clip after the interrupt, so a hit that was sent late would show as
        // well.
        Assert.Equal(stuns, _stage.Hits.Count());
        Assert.True(Enemy.Holds.IsEmpty);
        Assert.False(Enemy.State.Attributes.Has(TakingDamage));
        Assert.Null(((IWebSkill)yank).SelectedEnemy);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(OneClip + 25)]
    [InlineData(3 * OneClip)]
    public void An_air_yank_drops_its_enemy_once_wherever_it_ends(int frames)
    {
        var yank = _stage.Use(new WebAirYankSkillModel { FallDamage = Damage(9) });
        // Gravity is off before the first frame, so every way out of the skill has to turn it on
        // again.
        Assert.False(Enemy.Body.Gravity);
        _stage.Step(frames);
        yank.Interrupt();

        // Precisely two reactions are allowed, the fall and then the ground hit with its 9 points.
        // A skill that dropped the enemy on its own and again on the interrupt would fail here.
        Assert.Collection(
            Enemy.FakeCombat.Reactions,
            fall => Assert.IsType<TweenFallDownReactionData>(fall),
            hit => Assert.Equal(9, ((GroundHitReactionData)hit).GroundHitDamage!.Data.Damage));
        Assert.True(Enemy.Body.Gravity);
    }

    [Fact]
    public void A_swing_is_invulnerable_from_the_take_off_until_its_web_is_out()
    {
        // The swing is tried with no enemy in the search at all; its web goes to a point eight
        // metres up and three ahead.
        Hero.FakeCombat.Enemies.Clear();
        var swing = _stage.Use(new WebSwingSkillModel { SearchConfig = SkillStage.Around(10) });
        _stage.Call(START_JUMP);
        Assert.True(Hero.State.Attributes.Has(Invulnerable));
        _stage.Call(WEB_SPAWN);
        Assert.False(Hero.State.Attributes.Has(Invulnerable));
        Assert.Equal(new(0, 8, 3), _stage.Webs.Ropes[0].Target!.Position);

        _stage.Step(26);
        Assert.Equal(SkillStatus.Success, swing.Status);
        Assert.IsType<TweenedLandReactionData>(Assert.Single(Hero.FakeCombat.Reactions));
        Assert.False(_stage.Webs.Ropes[0].IsHeld);
    }

    [Fact]
    public void A_shot_without_a_projectile_is_logged_and_the_skill_goes_on()
    {
        var shot = new SingleWebShootData { EventName = WEB_SHOOT, ProjectileKey = "nothing", SpawnSound = "thwip" };
        // One event fires each shot of its name: the first and the third play their sound, while
        // "other" stays silent. The sound comes even though the projectile is missing.
        var skill = _stage.Use(new WebShootSkillModel { Shoots = [shot, shot with { EventName = "other" }, shot] });
        _stage.Call(WEB_SHOOT);
        _stage.Step(OneClip);

        Assert.Equal(["thwip", "thwip"], _stage.Sounds.Played);
        Assert.Contains(_stage.Stage.Arena.Log.Errors, error => error.Contains("Projectile with key nothing not found!"));
        Assert.Equal(SkillStatus.Success, skill.Status);
    }

    [Fact]
    public void The_test_skill_waits_for_its_slowest_web_and_clears_up()
    {
        var skill = _stage.Use(new TestWebSkillModel
        {
            WebList = [new(Bone.LeftHand, 3, 0.2f), new(Bone.RightHand, 4, 0.5f)], DespawnDelay = 0.5f,
        });
        // The slower web takes 0.5 seconds and the delay another 0.5, which makes 60 frames: the
        // skill still runs at 58 and is done at 62. Counting from the faster web, it would end at
        // 42.
        _stage.Step(58);
        Assert.Equal(SkillStatus.Running, skill.Status);
        _stage.Step(4);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.All(_stage.Webs.Ropes, rope => Assert.False(rope.IsHeld || rope.Target.IsAlive()));
    }

    /// <summary>
    /// Angles run clockwise seen from above, from +z towards +x, and heights don't count. In the
    /// second case the object is at 180 degrees and the landing point at 270, so its opposite is 90
    /// and the turn is 270. An object that is already opposite, as in the third case, makes a full
    /// turn of 360, not 0.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 1, 90)]
    [InlineData(0, -1, -1, 0, 270)]
    [InlineData(0, -1, 0, 1, 360)]
    [InlineData(-1, 1, 1, 1, 270)]
    public void The_last_turn_brings_the_object_opposite_its_landing_point(float x, float z, float landX, float landZ, float angle) =>
        Assert.Equal(angle, AbstractWebThrowSkill.GetCorrectAngle(new(x, 1, z), default, new(landX, 0, landZ)), 0.01f);

    /// <param name="other">How far to the hero's right another enemy stands.</param>
    [Theory]
    [InlineData(6, 6, 0)]
    [InlineData(2, 4, 0)]
    [InlineData(9.5f, 0, 7)]
    public void A_thrown_enemy_lands_on_another_one_in_range_or_else_straight_ahead(float other, float x, float z)
    {
        _stage.AddEnemy(new(other, 0, 0));
        var skill = _stage.Give(new WebThrowSkillModel
        {
            ValidTargetDistance = new(8, 0), RotateDistance = 2, ThrowDistance = 7, MinimalThrowDistance = 4,
            // Makes the time of the last turn negative.
            RotateToThrowAngle = -400,
            FallDamage = Damage(20), FallSplashDamage = Damage(5),
        });
        ((IWebSkill)skill).Use(Enemy, null);
        _stage.Step(2 * OneClip);
        Assert.Equal(2, Enemy.Body.Position.Flat().Length(), 0.01f);

        _stage.Step(4 * OneClip);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.Equal(0, Vectors.FlatDistance(new(x, 0, z), Enemy.Body.Position), 0.05f);
        // A parent left over from the turning would go on moving the enemy along with it.
        Assert.Null(Enemy.Object.Parent);
        // Both damages are sent in all three cases, even when the other enemy is far from the
        // landing point.
        Assert.Equal([20, 5], _stage.Hits);
        Assert.IsType<GroundHitReactionData>(Hero.FakeCombat.Sent[0].Damage.Reactions.Reactions[0]);
    }

    /// <summary>The stage's own enemy stands at (0, 5).</summary>
    [Theory]
    [InlineData(2, 10, -9, 9, 0)]
    [InlineData(10, 6, -9, 9, 1)]
    [InlineData(2, 10, 1, 0.5f, 1)]
    [InlineData(-2, -10, -9, 9, 2)]
    [InlineData(0, 10, -9, 9, 2)]
    [InlineData(6, 10, 0, 0, -1)]
    public void The_finder_picks_who_is_nearest_to_the_line_of_sight(float near, float far, float left, float right, int found)
    {
        IUnit[] enemies = [Enemy, _stage.AddEnemy(new(1, 0, 8)), _stage.AddEnemy(new(2, 0, -4))];
        // This one is straight ahead and would fit the last case, but whoever is lying is passed
        // over, so nobody is found there.
        _stage.AddEnemy(new(0, 0, 7)).State.Attributes.Apply(Laying);
        // ElementAtOrDefault gives null for -1, which stands for no target.
        Assert.Same(enemies.ElementAtOrDefault(found), WebTargetFinder.FindTarget(Hero, new(near, far), new(left, right)));
    }
}
