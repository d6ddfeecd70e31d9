/*
 * Checks four small widgets: a slider bound to a ranged value, a badge fed by counters, anchors
 * for flying resources and a number that runs to its target. Each test builds its widget on a
 * canvas in a fresh world and drives it through its public values, stepping frames where
 * destruction or animation needs them.
 */
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Game.Services;
using Arena.Game.UI.Views.Badges;

namespace Arena.Game.Tests.UI;

public class WidgetTests
{
    private readonly World _world = new();
    private readonly SceneObject _canvas;

    public WidgetTests() => _canvas = InterfaceCanvas.Create(_world).Object;

    [Fact]
    public void A_slider_speaks_in_the_units_of_its_range()
    {
        var holder = _canvas.Put("slider", Place.Fill());
        var view = holder.Add(new SliderView { Slider = holder.Add<Slider>(), ValueLabel = holder.Add<Label>() });
        var model = new SliderViewModel();
        model.Range.Value = new(1, 3);
        model.Value.Value = 2;
        view.Bind(model);
        // In the range 1 to 3 the value 2 lies at (2 - 1) / (3 - 1) = 0.5. Back again, 0.25
        // becomes 1 + 0.25 * 2 = 1.5. The label shows the slider's share, not the value.
        Assert.Equal((0.5f, "0.50"), (view.Slider.Value, view.ValueLabel.Text));

        view.Slider.Value = 0.25f;
        Assert.Equal(1.5f, model.Value.Value);

        // Destroyed, it lets go of both sides.
        holder.Destroy();
        _world.Loop.StepFrames(1);
        view.Slider.Value = 1;
        Assert.Equal(1.5f, model.Value.Value);
        model.Value.Value = 3;
        Assert.Equal("0.25", view.ValueLabel.Text);
    }

    [Fact]
    public void A_badge_is_there_while_something_is_new()
    {
        var counters = new VisualNotificationsService();
        var badge = _canvas.Put("badge", Place.Fill());
        var view =
            new VisualNotificationKeyView { Selectors = ["skills", "rewards"], CountLabel = badge.Put("count", Place.Fill()).Add<Label>() };
        badge.Add(view);
        view.Construct(counters);
        Assert.False(badge.IsActive);
        // The view sits on the object it hides, so it has to hear the counters while inactive too,
        // or the badge could not come back.
        counters.SetAmount("skills", 2);
        counters.SetAmount("rewards", 3);
        // The label adds up both selectors, 2 + 3.
        Assert.Equal((true, "5"), (badge.IsActive, view.CountLabel.Text));
        counters.SetAmount("skills", 0);
        Assert.True(badge.IsActive);
        counters.SetAmount("rewards", 0);
        Assert.False(badge.IsActive);
    }

    [Fact]
    public void Things_fly_to_the_counter_that_was_shown_last()
    {
        var anchors = new ViewAnchorProviderService();
        var (first, second) = (Add("first"), Add("second"));
        Assert.Equal(second, anchors.Get(GameResourcesList.softCoins));
        second.Object.SetActive(false);
        Assert.Equal(first, anchors.Get(GameResourcesList.softCoins));
        first.Object.SetActive(false);
        Assert.Null(anchors.Get(GameResourcesList.softCoins));

        Rectangle Add(string name)
        {
            var counter = _canvas.Put(name, Place.Fill());
            // Kept inactive until the anchor has its service, because becoming active is what
            // enters it there.
            counter.SetActive(false);
            counter.Add<ViewAnchor>(anchor => anchor.Resource = GameResourcesList.softCoins).Construct(anchors);
            counter.SetActive(true);
            return counter.Rectangle();
        }
    }

    [Fact]
    public void A_counter_runs_to_its_value_while_it_is_shown_and_jumps_while_it_is_hidden()
    {
        var label = _canvas.Put("counter", Place.Fill()).Add<Label>();
        var counter = label.Object.Add(new RunningCounter { Format = "+{0}" });
        counter.Value = 1000;
        _world.Loop.StepFrames(10);
        Assert.InRange(int.Parse(label.Text), 1, 999);

        // Sent off again in the middle of its run to 1000, the counter must end at 40 and with its
        // normal scale.
        counter.Value = 40;
        _world.Loop.StepFrames(40);
        Assert.Equal(("+40", Vector3.One), (label.Text, label.Transform.LocalScale));

        label.Object.SetActive(false);
        counter.Value = 7;
        // No frame has run since the change, so the text must have been set directly.
        Assert.Equal("+7", label.Text);
    }
}
