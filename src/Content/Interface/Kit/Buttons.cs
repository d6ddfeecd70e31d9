using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Kit;

/// <summary>A button and what may be changed about it.</summary>
/// <param name="Style">Gives it another tone while the game runs.</param>
/// <param name="Content">Holds icon and label, and moves with the press.</param>
public sealed record ButtonParts(Button Button, ButtonTemplate Style, Image Ink, SceneObject Content, Image? Icon, Label? Label);

public static class Buttons
{
    private const float LargeHeight = 85;

    /// <summary>Makes a button of an object with a rectangle: a word, an icon, or an icon before a word.</summary>
    public static ButtonParts AsButton(this SceneObject owner, Tone tone, string? text = null, Sprite? icon = null, float fontSize = 0)
    {
        var seed = PrintNoise.Seed(owner.Name);
        var height = owner.Rectangle().Height;
        var ink = owner.AddImage("body", Place.Fill(), ButtonSprites.Ink(seed));
        var body = ink.Object;
        var main = body.AddImage("main", Place.Fill(), ButtonSprites.Main(seed));
        var second = body.AddImage("second", Place.Fill(), ButtonSprites.Second(seed));
        body.AddImage("light", Place.Fill(), ButtonSprites.Light(seed));
        var glow = body.AddImage("glow", Place.Fill(), ButtonSprites.Main(seed));

        var content = body.Put("content", Place.Fill());
        var iconSize = height * 0.68f;
        var iconColor = tone == Tone.Locked ? tone.Text : Color.White;
        var image = icon is null ? null : content.AddImage("icon", Place.Center(iconSize, iconSize), icon, iconColor);
        var usualSize = height >= LargeHeight ? Letters.LargeButton : Letters.Large;
        var label = text is null ? null : AddLabel(content, tone, text, fontSize > 0 ? fontSize : usualSize);
        if (image is not null && label is not null) content.Add<IconBesideWord>(pair => (pair.Icon, pair.Word) = (image, label));

        var style = owner.Add<ButtonTemplate>(template =>
        {
            template.ButtonStyle = InterfaceStyle.StyleOf(tone);
            template.ButtonSize = fontSize > 0 ? null : InterfaceStyle.SizeOf(height);
            template.HasShadow = true;
            template.MainColorImages = [main];
            template.SecondColorImages = [second];
            template.Label = label;
        });
        owner.Add<Shadow>();
        return new(owner.AsPressable(body, glow), style, ink, content, image, label);
    }

    /// <summary>Makes anything a button that sounds, grows under the pointer and gives way to a press.</summary>
    /// <param name="body">A child that fills the object and is what moves; null if nothing does.</param>
    /// <param name="glow">Lights up under the pointer.</param>
    public static Button AsPressable(this SceneObject owner, SceneObject? body, Image? glow = null)
    {
        var button = owner.Add<Button>();
        owner.Add<ButtonSounds>();
        if (body is not null) owner.Add<PressMotion>(motion => (motion.Body, motion.Glow) = (body.Rectangle(), glow));
        return button;
    }

    /// <summary>Has the button say a phrase in the player's language, by its key.</summary>
    public static ButtonParts Saying(this ButtonParts parts, string phrase)
    {
        parts.Label!.Saying(phrase);
        return parts;
    }

    /// <summary>Gives the button's click a sound of its own.</summary>
    public static ButtonParts Sounding(this ButtonParts parts, string sound)
    {
        parts.Button.Object.Require<ButtonSounds>().ClickSound = sound;
        return parts;
    }

    /// <summary>The paper ring says: if in doubt, take this one.</summary>
    public static ButtonParts Favoured(this ButtonParts parts)
    {
        parts.Ink.Sprite = ButtonSprites.RingedInk(PrintNoise.Seed(parts.Button.Object.Name));
        return parts;
    }

    private static Label AddLabel(SceneObject content, Tone tone, string text, float size)
    {
        var margin = content.Rectangle().Height * 0.2f;
        return content.AddWord("label", Place.Fill(margin, 0, margin, 0), text, size, tone.Text, tone.HasDarkText ? null : Letters.Inked);
    }
}
