/*
 * Joins the world's lamp switcher while enabled and leaves it when disabled; in between the
 * switcher sets the state and intensity of its point lights. Without a switcher in the world
 * nothing happens.
 */
using Arena.Engine.Effects;

namespace Arena.Game.Foundation.Visuals;

/// <summary>A lamp that lights up at night.</summary>
public sealed class FlashLightController : Component
{
    private const float FullIntensity = 15;

    public PointLight[] Flashlight { get; set; } = [];

    public void SetState(bool isOn)
    {
        foreach (var light in Flashlight) light.IsEnabled = isOn;
    }

    public void SetIntensity(float share)
    {
        // A share of 0.5 gives 7.5.
        foreach (var light in Flashlight) light.Intensity = share * FullIntensity;
    }

    protected override void OnEnabled() => FlashLampSwitcher.Instance(World)?.AddLight(this);

    protected override void OnDisabled() => FlashLampSwitcher.Instance(World)?.RemoveLight(this);
}
