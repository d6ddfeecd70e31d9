namespace Arena.Game.Foundation.Visuals;

/// <summary>Blends a scene from one palette to the next. Each scene knows its own switchers.</summary>
public abstract class VisualProvider : Component
{
    public Palette? PaletteForSave { get; set; }
    public Palette? PreviousPalette { get; private set; }
    public Palette? CurrentPalette { get; private set; }

    public virtual void Prepare(Palette palette) => (PreviousPalette, CurrentPalette) = (CurrentPalette ?? palette, palette);

    /// <param name="progress">0 is the previous palette, 1 the current one.</param>
    public abstract void SetVisual(float progress);

    /// <summary>Writes the present look into <see cref="PaletteForSave"/>.</summary>
    public abstract void SaveToPalette();
}
