namespace Arena.Content.Interface.Kit;

/// <summary>Colours a switch's ground by the place of its knob, and shows the word that the knob leaves free.</summary>
public sealed class SwitchLook(SwitchParts parts, Image ground, Label on, Label off) : Component, ILateUpdate
{
    public void LateUpdate(float deltaTime)
    {
        var share = (parts.Knob.Rectangle.AnchoredPosition.X - parts.OffPlace.X) / (parts.OnPlace.X - parts.OffPlace.X);
        ground.Color = Color.Lerp(Tone.Locked.Second, Tone.Green.Main, share);
        on.IsEnabled = share > 0.7f;
        off.IsEnabled = share < 0.3f;
    }
}
