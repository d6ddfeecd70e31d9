/*
 * Checks the player's power blocks, the two-layered health bar and the bar that floats over an
 * enemy. Views are built by hand in a world that belongs to one test case, as xUnit creates the
 * class anew for each. A test changes a value and lets time pass through Step, since delays and
 * animations run on the world's loop.
 */
using Arena.Engine.Drawing;
using Arena.Engine.Interface;

namespace Arena.Game.Tests.UI;

public class HealthTests
{
    private readonly World _world = new();
    private readonly SceneObject _canvas;

    public HealthTests() => _canvas = InterfaceCanvas.Create(_world).Object;

    [Theory]
    [InlineData(5, 0.5f, "1 1 0.5 0 0")]
    [InlineData(6, 0.5f, "1 1 1 0 0 0")]
    [InlineData(10, 0.5f, "1 1 1 1 1 0 0 0 0 0")]
    [InlineData(5, 1, "1 1 1 1 1")]
    [InlineData(0, 0.5f, "")]
    public void Power_fills_one_block_after_the_other(int blocks, float power, string expected)
    {
        // Blocks share the power evenly: with 5 blocks, 0.5 is worth 2.5 of them, which gives two
        // full ones, a half one and two empty ones. Having no blocks must not fail.
        var view = new PlayerHealthBarView
        {
            Portrait = new(), HealthBar = AddBar(_canvas), Powerblocks = [.. Enumerable.Range(0, blocks).Select(_ => new Image())],
        };
        view.Power = power;
        Assert.Equal(expected, string.Join(' ', view.Powerblocks.Select(block => MathF.Round(block.FillAmount, 3))));
    }

    [Fact]
    public void What_is_lost_stays_for_a_moment()
    {
        var bar = AddBar(_canvas);
        bar.SetHealth(0.4f, instant: false);
        Step(0.3f);
        // The bar itself drops at once, while the impact layer still shows the old 1 after 18
        // frames.
        Assert.Equal((0.4f, 1), (bar.Bar.FillAmount, bar.HealthBarImpact.FillAmount));
        Step(0.2f);
        Assert.InRange(bar.HealthBarImpact.FillAmount, 0.5f, 0.9f);

        // A further blow starts from what can be seen.
        bar.SetHealth(0.2f, instant: false);
        var seen = bar.HealthBarImpact.FillAmount;
        Step(0.3f);
        // The second blow stops the running decline and begins the wait again, so 18 frames later
        // the layer has not moved at all.
        Assert.Equal(seen, bar.HealthBarImpact.FillAmount);
        Step(1);
        Assert.Equal(0.2f, bar.HealthBarImpact.FillAmount);
    }

    [Fact]
    public void A_bar_that_leaves_the_screen_again_stays_hidden()
    {
        var camera = new SceneObject(_world, "camera").Add<Camera>();
        camera.Object.SetActive(true);
        var enemy = _canvas.Put("enemy", Place.Center(90, 10));
        var root = enemy.Put("root", Place.Fill());
        var view = enemy.Add(new EnemyHealthView { ViewRoot = root, HealthView = AddBar(root) });
        var (ahead, behind) = (new Vector3(0, 0, 10), new Vector3(0, 0, -10));
        view.Init(ahead, camera);
        Assert.Equal(960, view.Transform.Position.X, 1f);

        Show(behind, 0.05f);
        Assert.False(root.IsActive);
        Show(ahead, 0.05f);
        // These 18 frames are twice the 9 that suffice below to bring the bar up, so an appearance
        // left pending from the previous call would show itself here.
        Show(behind, 0.3f);
        Assert.False(root.IsActive);
        Show(ahead, 0.15f);
        Assert.True(root.IsActive);

        void Show(Vector3 head, float seconds)
        {
            view.HeadPosition = head;
            view.UpdatePosition(camera);
            Step(seconds);
        }
    }

    [Fact]
    public void A_bar_that_was_hidden_meanwhile_shows_no_old_loss()
    {
        var bar = AddBar(_canvas);
        bar.SetHealth(0.6f, instant: false);
        Step(0.5f);
        bar.Object.SetActive(false);
        // A gradual change is asked for, yet a hidden bar must not save it up: both layers stand
        // at 0.4 on return, before a frame has run.
        bar.SetHealth(0.4f, instant: false);
        bar.Object.SetActive(true);
        Assert.Equal((0.4f, 0.4f), (bar.Bar.FillAmount, bar.HealthBarImpact.FillAmount));
    }

    [Fact]
    public void A_bar_comes_back_even_if_all_bars_were_hidden_meanwhile()
    {
        var camera = new SceneObject(_world, "camera").Add<Camera>();
        camera.Object.SetActive(true);
        var enemy = _canvas.Put("enemy", Place.Center(90, 10));
        var root = enemy.Put("root", Place.Fill());
        var view = enemy.Add(new EnemyHealthView { ViewRoot = root, HealthView = AddBar(root) });
        view.Init(new(0, 0, -10), camera);
        view.UpdatePosition(camera);
        view.HeadPosition = new(0, 0, 10);
        view.UpdatePosition(camera);
        // The bar's return is still pending here. Switching the whole enemy off must not lose it
        // for good, so the next UpdatePosition has to start it again.
        enemy.SetActive(false);
        enemy.SetActive(true);
        view.UpdatePosition(camera);
        Step(0.2f);
        Assert.True(root.IsActive);
    }

    private static HealthBar AddBar(SceneObject parent) =>
        parent.Put("bar", Place.Fill())
            .Add(new HealthBar
            {
                Bar = parent.Put("value", Place.Fill())
            .Add<Image>(), HealthBarImpact = parent.Put("impact", Place.Fill()).Add<Image>()
            });

    /// <summary>
    /// The loop is counted at 60 frames a second, so 0.05 becomes 3. Rounding keeps a product just
    /// below a whole number from losing a frame.
    /// </summary>
    private void Step(float seconds) => _world.Loop.StepFrames((int)MathF.Round(seconds * 60));
}
