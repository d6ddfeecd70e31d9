namespace Arena.Content.Interface.Kit;

/// <summary>A round skill button. The cooldown panel is switched off; its image is filled as the time passes.</summary>
public sealed record DiscParts(Image Ground, Image Icon, SceneObject Cooldown, Image CooldownImage, Label CooldownText);

public static class Discs
{
    private static readonly Color Cooling = Color.FromHex(0x9C86C4);

    /// <summary>Makes a disc of an object with a square rectangle.</summary>
    public static DiscParts AsDisc(this SceneObject owner, Tone tone, Sprite? icon)
    {
        var size = owner.Rectangle().Width;
        var ground = owner.AddImage("ground", Place.Fill(), DiscSprites.Disc(tone));
        var image = owner.AddImage("icon", Place.Center(size * 0.64f, size * 0.64f), icon);
        var cooldown = owner.Put("cooldown", Place.Fill());
        var shade = cooldown.AddImage("cooldownImage", Place.Fill(), DiscSprites.Shade);
        shade.Fill = FillKind.AroundRest;
        AddHand(cooldown, "start", size);
        AddHand(cooldown, "hand", size).Object.Add<ClockHand>(hand => hand.Image = shade);
        var text = cooldown.AddWord("cooldownText", Place.Fill(), "", size * 0.4f, Color.White, Letters.Inked);
        cooldown.SetActive(false);
        return new(ground, image, cooldown, shade, text);
    }

    /// <summary>Greys the icon and shows the clock, or ends both.</summary>
    public static void Cool(this DiscParts disc, bool isCooling)
    {
        disc.Cooldown.SetActive(isCooling);
        disc.Icon.Color = isCooling ? Cooling : Color.White;
    }

    /// <summary>A burst that turns slowly behind whatever is added after it.</summary>
    public static SceneObject AddSparks(this SceneObject owner)
    {
        var sparks = owner.AddImage("sparks", Place.Fill(-owner.Rectangle().Width / 4), DiscSprites.Sparks).Object;
        sparks.Add<Rotor>();
        return sparks;
    }

    /// <summary>A stick to steer with: a ring and a knob.</summary>
    public static Stick AsStick(this SceneObject owner)
    {
        var size = owner.Rectangle().Width;
        owner.Showing(KnobSprites.StickGround);
        var knob = owner.AddImage("knob", Place.Center(size * 0.45f, size * 0.45f), KnobSprites.StickKnob);
        return owner.Add<Stick>(stick => (stick.Knob, stick.Reach) = (knob.Rectangle, size * 0.32f));
    }

    private static Image AddHand(SceneObject cooldown, string name, float size) =>
        cooldown.AddImage(name, Place.At(Align.Center, Vector2.Zero, 12, size / 2).About(Align.Lower) with
        {
            Position = default,
        }, DiscSprites.Hand);
}
