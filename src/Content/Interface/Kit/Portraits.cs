namespace Arena.Content.Interface.Kit;

/// <summary>Faces in a picture box.</summary>
public static class Portraits
{
    private const float Slant = 0.06f;

    public static readonly Sprite Empty = PanelSprites.Pane(Inks.Teal, Inks.Mint, 2, Slant);

    /// <param name="bust">Head and shoulders without a ground, as high as it is wide.</param>
    public static Sprite Of(string name, Texture bust, Color? upper = null, Color? lower = null) =>
        PanelSprites.Pane(upper ?? Inks.Teal, lower ?? Inks.Mint, 2, Slant, picture: (painter, size) =>
            painter.Draw(bust, size * new Vector2(0.01f, 0.06f), size * 0.98f), pictureName: name);
}
