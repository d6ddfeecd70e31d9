/*
 * Checks how a blow stops and slows the fight and whitens the picture. Strike starts a blow, Step
 * moves time on by sixtieths of a second, and the tests read the speeds in between: 0 is stopped,
 * 1 is normal. A Blow counts its Stop in frames but its slow motion in seconds.
 */
using Arena.Engine.Effects;

namespace Arena.Engine.Tests.Effects;

public class BlowFeelTests
{
    private static readonly EffectRecipe Star = new("star");

    private static readonly Blow Light = new() { Name = "light", Star = Star, Stop = 3, Whiteness = 0.5f };

    private static readonly Blow Finish = new()
    {
        Name = "finish", Star = Star, Stop = 10, Whiteness = 0.9f,
        Panel = 4, SlowMotion = 0.2f, SlowTime = 0.5f, SlowFading = 0.25f,
    };

    private readonly BlowFeel _feel = new();

    [Fact]
    public void A_light_blow_stops_only_the_fighters_for_exactly_its_frames()
    {
        _feel.Strike(Light, Vector3.UnitZ);
        // Step runs after each check, so frames 0, 1 and 2 are stopped and frame 3 is free.
        for (var frame = 0; frame < 6; frame++, Step())
        {
            Assert.Equal(frame < 3 ? 0 : 1, _feel.FighterSpeed);
            Assert.Equal(1, _feel.WorldSpeed);
        }
    }

    [Fact]
    public void A_finishing_blow_stops_the_world_then_slows_it_and_lets_go()
    {
        _feel.Strike(Finish, Vector3.UnitZ);
        Step(9);
        Assert.Equal((0, 0), (_feel.FighterSpeed, _feel.WorldSpeed));
        Step();
        Assert.Equal(0.2f, _feel.WorldSpeed, 3);
        // 38 frames are 0.63 s: past the 0.5 s of slow motion and within the 0.25 s of fading.
        // Twelve more make 0.83 s, when it is over.
        Step(38);
        Assert.InRange(_feel.WorldSpeed, 0.3f, 0.99f);
        Step(12);
        Assert.Equal((1, 1), (_feel.FighterSpeed, _feel.WorldSpeed));
    }

    [Fact]
    public void A_weaker_blow_never_cuts_a_stronger_one_short()
    {
        _feel.Strike(Finish, Vector3.UnitZ);
        Step(2);
        _feel.Strike(Light, Vector3.UnitX);
        Assert.Equal(0, _feel.WorldSpeed);
        // The stop of 10 frames has ended after 12 steps, so the light blow now takes over. The
        // world runs at 1, no longer in slow motion.
        Step(10);
        _feel.Strike(Light, Vector3.UnitX);
        Assert.Equal((0, 1), (_feel.FighterSpeed, _feel.WorldSpeed));
    }

    [Fact]
    public void Calm_players_see_no_panel_and_less_of_the_white()
    {
        _feel.Strike(Finish, Vector3.UnitZ);
        var white = _feel.Whiteness;
        Assert.True(_feel.ShowsPanel);
        // Takes effect on the blow already under way, without a new Strike.
        _feel.IsCalm = true;
        Assert.False(_feel.ShowsPanel);
        Assert.True(_feel.Whiteness < white * 0.6f);
    }

    private void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) _feel.Step(1 / 60f);
    }
}
