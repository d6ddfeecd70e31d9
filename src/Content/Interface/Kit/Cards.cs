namespace Arena.Content.Interface.Kit;

/// <summary>Picture boxes and the small things that are stuck on them.</summary>
public static class Cards
{
    /// <summary>A picture box with halftone and rays. Its main action belongs on its lower edge.</summary>
    /// <param name="lean">Degrees against the clock; a few at most.</param>
    public static SceneObject AsCard(this SceneObject owner, Color upper, Color lower, float lean = 0) =>
        owner.Showing(PanelSprites.Pane(upper, lower, PrintNoise.Seed(owner.Name), rays: 0.2f)).Leaning(lean);

    /// <summary>A yellow strip that names a card from its upper left corner.</summary>
    public static Label AsCaption(this SceneObject owner, string phrase) =>
        owner.Leaning(3).AsTag("", Inks.Sun, Inks.Ink).Saying(phrase);

    /// <summary>A clock and the time that is left, on a dark plate.</summary>
    public static Label AsCountdown(this SceneObject owner)
    {
        var height = owner.Rectangle().Height;
        owner.Showing(PanelSprites.Strip(Inks.Night, 4));
        owner.AddImage("icon", Place.Left(height * 0.15f, height * 0.78f, height * 0.78f), ThingIcons.Clock);
        var label = owner.AddWord("time", Place.Fill(height, 0, height * 0.2f, 0), "", height * 0.57f, Color.White);
        label.HasEqualDigits = true;
        return label;
    }

    /// <summary>A plate of paper with a name and a line about it. Its left end, as wide as it is high, is free for an icon.</summary>
    public static (Label Name, Label About) AsOfferLine(this SceneObject owner)
    {
        var height = owner.Rectangle().Height;
        owner.Showing(PanelSprites.Plate(Inks.Paper, PrintNoise.Seed(owner.Name), 0.02f));
        var name = owner.AddWord("name", Place.Fill(height, 12, 24, height / 2), "", Letters.Head, Inks.Ink, null, Align.LowerLeft);
        var about = owner.AddText("about", Place.Fill(height, height / 2 + 6, 24, 9), "", Letters.Normal, Inks.OnPaper, Align.UpperLeft);
        about.Wraps = true;
        return (name, about);
    }

    public static SceneObject Leaning(this SceneObject owner, float degrees)
    {
        owner.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Angles.ToRadians);
        return owner;
    }
}
