namespace Arena.Content.Interface.Kit;

/// <summary>A switch. Whoever turns it moves the knob between its two places and colours the ground.</summary>
public sealed record SwitchParts(Image Ground, Rectangle Knob, Label Word, Vector2 OnPlace, Vector2 OffPlace)
{
    /// <summary>The word stands in the middle of what the knob leaves free.</summary>
    internal Vector2 WordPlace(bool isOn) => new(Knob.Width * (isOn ? -0.48f : 0.52f), 0);
}

public static class Switches
{
    public static readonly Color On = Tone.Green.Main;
    public static readonly Color Off = Tone.Locked.Second;

    public static SwitchParts AsSwitch(this SceneObject owner)
    {
        var (width, height) = (owner.Rectangle().Width, owner.Rectangle().Height);
        owner.Showing(PanelSprites.Plate(Inks.Ink, 3, 0.16f, Print.FineLine));
        var ground = owner.AddImage("ground", Place.Fill(), PanelSprites.Face(0.16f), Off);
        var word = owner.AddWord("word", Place.Fill(), "", height * 0.47f, Color.White);
        var knob = owner.Put("knob", Place.Center(height * 1.06f, height * 1.25f))
            .Showing(PanelSprites.Plate(Inks.Paper, 5, 0.16f, Print.FineLine));
        knob.AddImage("shade", Place.Fill(), KnobSprites.Shade(Inks.Sand));
        var reach = new Vector2(width / 2 - height * 0.45f, 0);
        return new(ground, knob.Rectangle(), word, reach, -reach);
    }

    /// <summary>Shows one end, or a place between both.</summary>
    public static void Show(this SwitchParts parts, float share, string on = "ON", string off = "OFF")
    {
        parts.Knob.AnchoredPosition = Vector2.Lerp(parts.OffPlace, parts.OnPlace, share);
        parts.Ground.Color = Color.Lerp(Off, On, share);
        parts.Word.Text = share > 0.5f ? on : off;
        parts.Word.Rectangle.AnchoredPosition = parts.WordPlace(share > 0.5f);
    }

    /// <summary>The same for a plain toggle, which turns itself.</summary>
    public static Toggle AsToggle(this SceneObject owner, bool isOn = false)
    {
        var parts = owner.AsSwitch();
        var toggle = owner.Add<Toggle>(created => created.IsOn = isOn);
        toggle.ValueChanged += value => parts.Show(value ? 1 : 0);
        parts.Show(isOn ? 1 : 0);
        return toggle;
    }
}
