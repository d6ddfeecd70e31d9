namespace Arena.Content.Tests.Units;

/// <summary>How running feels. Frames are sixtieths of a second.</summary>
public class HandOnTheKeyboardTests
{
    private readonly UnitFixture _stage = new();

    [Fact]
    public void A_hero_starts_and_stops_within_a_tenth_of_a_second()
    {
        var hero = _stage.EnterHero("Lynx");
        _stage.Keys.Hold(Key.W);
        var start = _stage.Watch(hero, 30);
        Assert.InRange(start[5].Z, 3, 7);
        Assert.Equal(6, start[^1].Z, 0.01f);

        _stage.Keys.Release(Key.W);
        var stop = _stage.Watch(hero, 30);
        Assert.InRange(stop[6].Length(), 0, 3.1f);
        Assert.Equal(0, stop[9].Length());
        Assert.InRange(stop.Sum(speed => speed.Length()) / 60, 0, 0.7f);
    }

    [Fact]
    public void A_hero_who_turns_back_runs_the_other_way_after_a_quarter_of_a_second()
    {
        var hero = _stage.EnterHero("Lynx");
        _stage.Keys.Hold(Key.W);
        _stage.Step(30);
        _stage.Keys.Release(Key.W);
        _stage.Keys.Hold(Key.S);
        var turn = _stage.Watch(hero, 20);
        Assert.Equal(-6, turn[^1].Z, 0.1f);
        Assert.InRange(turn.Sum(speed => MathF.Max(0, speed.Z)) / 60, 0, 0.7f);
        Assert.Equal(-Vector3.UnitZ, hero.Body.Forward, (one, other) => Vector3.Distance(one, other) < 0.1f);
    }

    [Fact]
    public void Keys_mean_what_the_camera_sees()
    {
        var hero = _stage.EnterHero("Lynx");
        _stage.Keys.Hold(Key.D);
        _stage.Step(20);
        Assert.True(hero.Body.Forward.X > 0.99f);
        Assert.Equal(Vector3.UnitX, hero.Input.Direction, (one, other) => Vector3.Distance(one, other) < 0.01f);

        hero.State.DisableInput = true;
        _stage.Keys.Release(Key.D);
        _stage.Keys.Hold(Key.A);
        _stage.Step(20);
        Assert.True(hero.Body.Forward.X > 0.99f);
    }

    [Fact]
    public void Every_step_of_a_hero_is_heard()
    {
        var hero = _stage.EnterHero("Lynx");
        var steps = 0;
        hero.Animator.SkinTransform.Object.Require<Animator>().Receive("PlaySFX", _ => steps++);
        _stage.Keys.Hold(Key.W);
        _stage.Step(60);
        Assert.InRange(steps, 3, 4);
        _stage.Keys.Release(Key.W);
        _stage.Step(20);
        steps = 0;
        _stage.Step(60);
        Assert.Equal(0, steps);
    }

    [Theory]
    [InlineData("Lynx")]
    [InlineData("Jester")]
    [InlineData("Vanguard")]
    [InlineData("Comet")]
    [InlineData("Titan")]
    public void Feet_stay_where_they_stand(string name)
    {
        var hero = _stage.EnterHero(name);
        var slid = 0f;
        foreach (var key in new[] { Key.W, Key.None, Key.S, Key.W, Key.D, Key.None, Key.A, Key.None })
        {
            if (key != Key.None) _stage.Keys.Hold(key);
            slid += _stage.WatchFeet(hero, 40);
            if (key != Key.None) _stage.Keys.Release(key);
        }

        Assert.InRange(slid, 0, 0.1f);
        Assert.Empty(_stage.Log.Errors);
    }

    /// <summary>As enemies do while they wait for their turn.</summary>
    [Theory]
    [InlineData("Thug")]
    [InlineData("Acrobat")]
    [InlineData("Brute")]
    public void Feet_stay_where_they_stand_also_on_the_way_round_a_target(string name)
    {
        var enemy = _stage.Ground.EnterEnemy(name, new(0, 0, 3));
        _stage.Step(30);
        var slid = 0f;
        for (var i = 0; i < 180; i++)
        {
            var ahead = Vector3.Normalize(-enemy.Body.Position);
            var aside = new Vector2(ahead.Z, -ahead.X) * (i < 90 ? 1 : -1);
            enemy.Movement.MoveAndLook(aside, new(ahead.X, ahead.Z), isRun: false);
            slid += _stage.WatchFeet(enemy, 1);
        }

        Assert.InRange(enemy.Body.Position.Length(), 2.5f, 4);
        Assert.InRange(slid, 0, 0.5f);
    }
}
