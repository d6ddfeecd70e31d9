/*
 * Keeps the height and radius of one camera orbit in step with a slider and a label each, whether
 * the change comes from code or from the player.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.CameraSettings;

/// <summary>The two sliders of one orbit, with their values.</summary>
public sealed class CameraOrbitSettingsControl : Component
{
    /// <summary>Keeps a slider's own small changes from echoing back into it.</summary>
    private const float Tolerance = 0.01f;

    public required Slider SliderHeight { get; init; }
    public required Slider SliderRadius { get; init; }
    public required Label HeightLabel { get; init; }
    public required Label RadiusLabel { get; init; }

    public float Height
    {
        get;
        // The value is stored before it is shown, so a change event raised by the slider finds it
        // in place.
        set => Show(field = value, SliderHeight, HeightLabel);
    }

    public float Radius
    {
        get;
        set => Show(field = value, SliderRadius, RadiusLabel);
    }

    protected override void OnCreated()
    {
        SliderHeight.ValueChanged += value => Height = value;
        SliderRadius.ValueChanged += value => Radius = value;
    }

    private static void Show(float value, Slider slider, Label label)
    {
        label.Text = $"{value:0.00}";
        // From 2.00, a value of 2.004 is stored but leaves the slider alone, while 2.5 moves it.
        if (MathF.Abs(slider.Value - value) > Tolerance) slider.Value = value;
    }
}
