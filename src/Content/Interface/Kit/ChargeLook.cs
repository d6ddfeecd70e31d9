namespace Arena.Content.Interface.Kit;

/// <summary>Shows a bar in pale colours until it is full.</summary>
public sealed class ChargeLook : Component, ILateUpdate
{
    public Image Bar { get; set; } = null!;
    public Sprite Full { get; set; } = null!;
    public Sprite Charging { get; set; } = null!;

    public void LateUpdate(float deltaTime) => Bar.Sprite = Bar.FillAmount < 1 ? Charging : Full;
}
