using Arena.Engine.Interface.Controls;
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Foundation.Presentation;

/// <summary>How the pressed images of a world respond.</summary>
public sealed class UiSettings : Singletone<UiSettings>
{
    public Func<float, float> TouchImageLerp { get; set; } = Ease.OutQuad;
    public Func<float, float> TouchUpImageLerp { get; set; } = Ease.OutBack(2.6f);

    /// <summary>What a press adds to the scale.</summary>
    public Vector3 ScaleDlt { get; set; } = new(-0.1f);

    public float TouchAnimationDuration { get; set; } = 0.05f;
    public float TouchUpAnimationDuration { get; set; } = 0.18f;

    /// <summary>Gives the effect to every button below this object that lacks it.</summary>
    public void AddScaleEffectOnButtons()
    {
        var buttons = new List<Button>();
        Object.GetAll(buttons, includeInactive: true);
        foreach (var button in buttons.Where(button => button.Object.Get<AnimatedImage>() is null))
            button.Object.Add(new AnimatedImage { Target = button.Object.Get<Image>() });
    }
}
