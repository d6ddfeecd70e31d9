/*
 * Builds a switch out of a plate, a coloured ground, two words and a knob, all sized from the
 * owner's rectangle at the moment of the call. AsSwitch only returns the knob with its two places
 * and leaves moving it to the caller; SwitchLook reads the knob's position at every late update
 * and derives colour and word from it. AsToggle is such a caller.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>A switch. Whoever turns it moves the knob between its two places; ground and word follow.</summary>
public sealed record SwitchParts(Image Knob, Vector2 OnPlace, Vector2 OffPlace);

public static class Switches
{
    public static SwitchParts AsSwitch(this SceneObject owner)
    {
        var (width, height) = (owner.Rectangle().Width, owner.Rectangle().Height);
        var knobWidth = height * 1.06f;
        owner.Showing(PanelSprites.Plate(Inks.Ink, 3, 0.16f, Print.FineLine));
        var ground = owner.AddImage("ground", Place.Fill(), PanelSprites.Face(0.16f));
        var on = owner.AddWord("on", Place.Fill(6, 0, knobWidth + 6, 0), "", height * 0.47f, Color.White).Saying(MenuTexts.On);
        var off = owner.AddWord("off", Place.Fill(knobWidth + 3, 0, 6, 0), "", height * 0.47f, Color.White).Saying(MenuTexts.Off);
        var knob = owner.AddImage("knob", Place.Center(knobWidth, height * 1.25f),
            PanelSprites.Plate(Inks.Paper, 5, 0.16f, Print.FineLine));
        knob.Object.AddImage("shade", Place.Fill(), KnobSprites.Shade(Inks.Sand));
        // Measured from the centre. At 160 x 80 the knob stops 44 to either side and, being 84.8
        // wide, juts 6.4 over the edge.
        var reach = new Vector2(width / 2 - height * 0.45f, 0);
        var parts = new SwitchParts(knob, reach, -reach);
        owner.Add(new SwitchLook(parts, ground, on, off));
        return parts;
    }

    /// <summary>The same for a plain toggle, which turns itself.</summary>
    public static Toggle AsToggle(this SceneObject owner, bool isOn = false)
    {
        var parts = owner.AsSwitch();
        var toggle = owner.Add<Toggle>(created => created.IsOn = isOn);
        toggle.ValueChanged += Show;
        // The starting value was set before Show was subscribed, so the knob has to be placed once
        // by hand.
        Show(isOn);
        return toggle;

        void Show(bool value) => parts.Knob.Rectangle.AnchoredPosition = value ? parts.OnPlace : parts.OffPlace;
    }
}
