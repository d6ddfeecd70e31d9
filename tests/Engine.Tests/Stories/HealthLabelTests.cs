using Arena.Engine.Reactive;

namespace Arena.Engine.Tests.Stories;

/// <summary>A health value shown in a label.</summary>
public class HealthLabelTests
{
    [Fact]
    public void The_label_says_what_is_left_until_it_is_gone()
    {
        var test = new TestWorld();
        var health = new ReactiveProperty<int>(100);
        var label = new Label();
        test.Object("label", label);

        label.Show(health);
        Assert.Equal("100 HP", label.Text);
        health.Value -= 30;
        Assert.Equal("70 HP", label.Text);

        label.Object.Destroy();
        health.Value = 0;
        Assert.Equal("70 HP", label.Text);
    }

    private sealed class Label : Component
    {
        public string Text { get; private set; } = "";

        public void Show(IReadOnlyReactiveProperty<int> health) => health.Subscribe(value => Text = $"{value} HP").AddTo(this);
    }
}
