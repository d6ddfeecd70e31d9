namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>Shows whether a skill can be used.</summary>
public sealed class AvaliableButtonContoller
{
    /// <summary>There only while it can be used.</summary>
    public SceneObject? Panel { get; set; }

    public Image? Backrgound { get; set; }
    public Color ActiveBackrgoundColor { get; set; } = Color.White;
    public Color DisabledBackrgoundColor { get; set; } = Color.White;

    public bool IsActive
    {
        set
        {
            Panel?.SetActive(value);
            if (Backrgound is not null) Backrgound.Color = value ? ActiveBackrgoundColor : DisabledBackrgoundColor;
        }
    }
}
