namespace Arena.Content.Interface.Kit;

/// <summary>The value of a bar, and what it has just lost: both are images with a fill amount.</summary>
public sealed record BarParts(Image Value, Image Trail);

public static class Bars
{
    /// <summary>Makes a slanted bar of an object with a rectangle.</summary>
    public static BarParts AsBar(this SceneObject owner, Color upper, Color lower, float line = Print.FineLine, bool hasShadow = true)
    {
        owner.Showing(BarSprites.Frame(line, hasShadow));
        var trail = AddFill(owner, "trail", BarSprites.Value(Inks.Paper, Inks.Paper));
        trail.FillAmount = 0;
        return new(AddFill(owner, "value", BarSprites.Value(upper, lower)), trail);
    }

    /// <summary>Small bars side by side, filled one after the other. One that is not full yet is pale.</summary>
    public static Image[] AsBlocks(this SceneObject owner, int count, Color upper, Color lower)
    {
        const float gap = 7.5f;
        var rectangle = owner.Rectangle();
        var width = (rectangle.Width - gap * (count - 1)) / count;
        var values = new Image[count];
        var charging = BarSprites.Value(Color.FromHex(0xA58FD0), Color.FromHex(0x836CB4));
        for (var i = 0; i < count; i++)
        {
            var block = owner.Put($"block{i + 1}", Place.Left(i * (width + gap), width, rectangle.Height));
            var value = values[i] = block.AsBar(upper, lower, 4.5f).Value;
            block.Add<ChargeLook>(look => (look.Bar, look.Full, look.Charging) = (value, value.Sprite!, charging));
        }

        return values;
    }

    /// <summary>A bar with a knob to drag.</summary>
    public static Slider AsSlider(this SceneObject owner)
    {
        var height = owner.Rectangle().Height;
        var bar = owner.Put("bar", Place.Fill(0, height * 0.32f, 0, height * 0.32f)).AsBar(Inks.Teal, Tone.Blue.Second);
        var knob = owner.Put("knob", Place.Left(0, height * 0.7f, height).About(Align.Center) with { Position = default });
        knob.Showing(PanelSprites.Plate(Inks.Sun, 2, 0.16f, Print.FineLine));
        knob.AddImage("shade", Place.Fill(), KnobSprites.Shade(Inks.Orange));
        return owner.Add<Slider>(slider => (slider.Bar, slider.Knob) = (bar.Value, knob.Rectangle()));
    }

    private static Image AddFill(SceneObject owner, string name, Sprite sprite)
    {
        var image = owner.AddImage(name, Place.Fill(), sprite);
        image.Fill = FillKind.FromLeft;
        image.FillSlant = BarSprites.Slant;
        return image;
    }
}
