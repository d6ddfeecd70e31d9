namespace Arena.Content.Interface.Kit;

/// <summary>A button and what may be changed about it.</summary>
public sealed record ButtonParts(Button Button, Image Ink, Image Main, Image Second, Image? Icon, Label? Label);

public static class Buttons
{
    private const float LargeHeight = 85;

    /// <summary>Makes a button of an object with a rectangle: a word, an icon, or an icon before a word.</summary>
    public static ButtonParts AsButton(this SceneObject owner, Tone tone, string? text = null, Sprite? icon = null, float fontSize = 0)
    {
        var seed = PrintNoise.Seed(owner.Name);
        var height = owner.Rectangle().Height;
        var button = owner.Add<Button>();
        owner.Add<Shadow>(shadow =>
        {
            shadow.Color = Inks.Ink;
            shadow.Distance = new(Print.Shadow.X, -Print.Shadow.Y);
        });

        var ink = owner.AddImage("body", Place.Fill(), ButtonSprites.Ink(seed));
        var body = ink.Object;
        var main = body.AddImage("main", Place.Fill(), ButtonSprites.Main(seed), tone.Main);
        var second = body.AddImage("second", Place.Fill(), ButtonSprites.Second(seed), tone.Second);
        body.AddImage("light", Place.Fill(), ButtonSprites.Light(seed));

        var iconSize = height * 0.68f;
        var iconColor = tone == Tone.Locked ? tone.Text : Color.White;
        var image = icon is null ? null : body.AddImage("icon", Place.Center(iconSize, iconSize), icon, iconColor);
        if (fontSize == 0) fontSize = height >= LargeHeight ? Letters.LargeButton : Letters.Large;
        var label = text is null ? null : AddLabel(body, tone, text, fontSize);
        if (image is not null && label is not null) body.Add<IconBesideWord>(pair => (pair.Icon, pair.Word) = (image, label));
        owner.Add<PressMotion>(motion => motion.Body = body.Rectangle());
        return new(button, ink, main, second, image, label);
    }

    /// <summary>Has the button say a phrase in the player's language, by its key.</summary>
    public static ButtonParts Saying(this ButtonParts parts, string phrase)
    {
        parts.Label!.Saying(phrase);
        return parts;
    }

    /// <summary>The paper ring says: if in doubt, take this one.</summary>
    public static ButtonParts Favoured(this ButtonParts parts)
    {
        parts.Ink.Sprite = ButtonSprites.RingedInk(PrintNoise.Seed(parts.Button.Object.Name));
        return parts;
    }

    private static Label AddLabel(SceneObject body, Tone tone, string text, float size)
    {
        var margin = body.Rectangle().Height * 0.2f;
        return body.AddWord("label", Place.Fill(margin, 0, margin, 0), text, size, tone.Text, tone.HasDarkText ? null : Letters.Inked);
    }
}
