using Arena.Engine.Effects;

namespace Arena.Engine.Tests.Effects;

public class EffectPlayerTests
{
    private static readonly EffectPaint Paint = new(0, 1, 0xFFFFFF);
    private static readonly EffectRecipe Flash = new("flash", new EffectPart { Paint = Paint, Life = 0.1f });
    private static readonly EffectRecipe Smoke =
        new("smoke", new EffectPart { Paint = Paint, Count = 3, Gap = 0.05f, Life = 0.1f, Repeats = true }) { Lasts = 0.5f };

    private readonly TestWorld _test = new();

    [Fact]
    public void It_ends_by_itself_though_nobody_draws_it()
    {
        var ended = 0;
        var effect = Make(Flash);
        effect.Ended += () => ended++;
        _test.Step(5);
        Assert.True(effect.IsPlaying);
        _test.Step(5);
        Assert.False(effect.IsPlaying);
        Assert.Equal(1, ended);

        // A pooled effect plays again when it is taken out.
        effect.Object.SetActive(false);
        effect.Object.SetActive(true);
        Assert.True(effect.IsPlaying);
    }

    [Fact]
    public void Repeated_parts_last_as_long_as_told_and_end_their_way_when_stopped()
    {
        var effect = Make(Smoke);
        _test.Step(25);
        Assert.True(effect.IsPlaying);
        _test.Step(15);
        Assert.False(effect.IsPlaying);

        effect.Lasts = 100;
        effect.Play();
        _test.Step(120);
        effect.Stop();
        _test.Step(1);
        Assert.True(effect.IsPlaying);
        _test.Step(7);
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void Play_and_clear_reach_the_effects_below()
    {
        var effect = Make(Flash);
        var below = new SceneObject(new SceneObject(effect.Object, "between"), "below").Add<EffectPlayer>(player =>
        {
            player.Recipe = Smoke;
            player.PlaysWhenEnabled = false;
        });
        _test.Step(2);
        Assert.False(below.IsPlaying);
        effect.Play();
        Assert.True(below.IsPlaying);
        effect.Clear();
        Assert.False(below.IsPlaying || effect.IsPlaying);
    }

    [Theory]
    [InlineData(EffectPace.World, true, true)]
    [InlineData(EffectPace.Lively, false, true)]
    [InlineData(EffectPace.Real, false, false)]
    public void A_stopped_world_and_a_pause_hold_some_effects(EffectPace pace, bool isHeldByStop, bool isHeldByPause)
    {
        var effect = Make(Flash);
        effect.Pace = pace;
        _test.World.Clock.TimeScale = 0;
        _test.Step(30);
        Assert.Equal(isHeldByStop, effect.IsPlaying);

        _test.World.Clock.TimeScale = 1;
        effect.Play();
        _test.World.Clock.IsPaused = true;
        _test.Step(30);
        Assert.Equal(isHeldByPause, effect.IsPlaying);
    }

    [Fact]
    public void Pieces_fly_to_a_home_that_moves()
    {
        var home = new SceneObject(_test.World, "home");
        var coins =
            new EffectRecipe("coins", new EffectPart { Paint = Paint, Count = 5, Speed = 2, Gravity = 10, Life = 60, HomeAfter = 0.3f });
        var effect = Make(coins);
        effect.Home = home.Transform;
        for (var i = 0; i < 90; i++)
        {
            home.Transform.Position = new(i * 0.05f, 1, 3);
            _test.Step();
        }

        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void Steady_play_makes_no_garbage()
    {
        var view = new SceneObject(_test.World, "camera");
        view.Add<Camera>();
        view.SetActive(true);
        var line = new SceneObject(_test.World, "line").Add<LineDrawer>(drawer => drawer.Look = new CordLine());
        line.SetPoints(Vector3.Zero, new(0, 1, 9));
        line.Object.SetActive(true);
        for (var i = 0; i < 100; i++)
        {
            var effect = Make(Smoke);
            effect.Lasts = 100;
            effect.Play();
        }

        var canvas = new EffectCanvas();
        var painter = new EffectPainter();
        Frame();
        Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 60; i++) Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(canvas.Triangles.Count > 1000);

        void Frame()
        {
            _test.Step();
            canvas.Begin(new(0, 2, -5), Quaternion.Identity, 46, 720, Vector3.UnitY);
            painter.Paint(canvas, _test.World.Drawing);
        }
    }

    private EffectPlayer Make(EffectRecipe recipe)
    {
        var thing = new SceneObject(_test.World, recipe.Name);
        var effect = thing.Add<EffectPlayer>(player => player.Recipe = recipe);
        thing.SetActive(true);
        return effect;
    }
}
