/*
 * Click flips the setting in Vibrate, and Show reads it back to give each joint image its sprite
 * and, if wanted, its colour. No copy is kept here, so a change made elsewhere appears at the next
 * Show. Construct has to come before OnCreated, which already reads the setting.
 */
namespace Arena.Game.Foundation.Presentation;

/// <summary>Shows the switch for vibration, and flips it.</summary>
public sealed class VibroButtonController : Component
{
    private Vibrate _vibrate = null!;

    public Sprite? On { get; set; }
    public Sprite? Off { get; set; }
    public Image[] JointSprites { get; set; } = [];
    public bool UseColor { get; set; }
    public Color OnColor { get; set; } = Color.White;
    public Color OffColor { get; set; } = Color.White;

    public void Construct(Vibrate vibrate) => _vibrate = vibrate;

    public void Click()
    {
        _vibrate.Vibro ^= true;
        Show();
    }

    protected override void OnCreated() => Show();

    private void Show()
    {
        var isOn = _vibrate.Vibro;
        foreach (var image in JointSprites)
        {
            image.Sprite = isOn ? On : Off;
            if (UseColor) image.Color = isOn ? OnColor : OffColor;
        }
    }
}
