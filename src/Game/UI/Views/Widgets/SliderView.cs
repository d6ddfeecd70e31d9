/*
 * Maps a value in a given range to a slider that runs from 0 to 1, and back. SliderValue turns the
 * value into a share for label and slider, and OnSliderMoved turns a moved share into a value for
 * the view model.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Views.Widgets;

public sealed class SliderViewModel : ComponentViewModelBase
{
    /// <summary>Within the range.</summary>
    [DataBinding(nameof(SliderView.SliderValue))]
    public IReactiveProperty<float> Value { get; } = new ReactiveProperty<float>(0);

    /// <summary>From the first to the second value.</summary>
    [DataBinding(nameof(SliderView.SliderRange))]
    public IReactiveProperty<Vector2> Range { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);
}

public sealed class SliderView : ComponentViewBase<SliderViewModel>
{
    /// <summary>Keeps the slider from answering to itself.</summary>
    private const float Tolerance = 0.01f;

    private Vector2 _range;

    /// <summary>From 0 to 1.</summary>
    public required Slider Slider { get; init; }

    public required Label ValueLabel { get; init; }

    public Vector2 SliderRange
    {
        set => _range = value;
    }

    public float SliderValue
    {
        set
        {
            // In a range from 10 to 30, 15 gives 0.25, which OnSliderMoved turns back into 15. A
            // range without width gives 0 instead of dividing by zero.
            var share = _range.X == _range.Y ? 0 : Math.Clamp((value - _range.X) / (_range.Y - _range.X), 0, 1);
            ValueLabel.Text = $"{share:0.00}";
            // A moved slider's value comes back here through the model with nearly the same share
            // and must not set the slider again.
            if (MathF.Abs(share - Slider.Value) >= Tolerance) Slider.Value = share;
        }
    }

    protected override void OnBind()
    {
        // The value came before its range.
        SliderValue = Model.Value.Value;
        Slider.ValueChanged += OnSliderMoved;
    }

    protected override void OnDisposed() => Slider.ValueChanged -= OnSliderMoved;

    private void OnSliderMoved(float share) => Model.Value.Value = _range.X + (_range.Y - _range.X) * Math.Clamp(share, 0, 1);
}
