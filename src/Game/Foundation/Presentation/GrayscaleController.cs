/*
 * Swaps the colours of the graphics for grays and sets the grayscale value of the materials to 1,
 * or puts the colours back and sets it to 0. Both ways start from the colours saved by Initialize,
 * which runs on first use if nobody called it, so enabling twice gives the same grays. Saved
 * colours belong to the graphics by index, so call Initialize again after replacing
 * GraphicElements, and not while they are gray.
 */
namespace Arena.Game.Foundation.Presentation;

/// <summary>Takes the colours out of something that is locked, and gives them back.</summary>
public sealed class GrayscaleController : Component
{
    private Color[]? _defaultColors;

    public Graphic[] GraphicElements { get; set; } = [];
    public GraphicMaterial[] Materials { get; set; } = [];

    /// <summary>What black turns into.</summary>
    public Color GrayscaleColor { get; set; } = Color.White;

    /// <summary>Remembers the present colours as the right ones.</summary>
    public void Initialize() => _defaultColors = Array.ConvertAll(GraphicElements, graphic => graphic.Color);

    public void EnableGrayscale()
    {
        if (_defaultColors is null) Initialize();
        for (var i = 0; i < GraphicElements.Length; i++) GraphicElements[i].Color = ToGray(_defaultColors![i]);
        SetMaterials(1);
    }

    public void DisableGrayscale()
    {
        if (_defaultColors is null) Initialize();
        for (var i = 0; i < GraphicElements.Length; i++) GraphicElements[i].Color = _defaultColors![i];
        SetMaterials(0);
    }

    private Color ToGray(Color color)
    {
        // The darker the colour, the nearer the result is to GrayscaleColor. With white there,
        // (0.9, 0.3, 0.3) averages 0.5 and ends halfway between white and 0.5, at 0.75.
        var gray = (color.R + color.G + color.B) / 3;
        return Color.Lerp(GrayscaleColor, new(gray, gray, gray), Math.Clamp(gray, 0, 1));
    }

    private void SetMaterials(float value)
    {
        foreach (var material in Materials)
            if (material.Has(GraphicMaterial.Grayscale))
                material.SetFloat(GraphicMaterial.Grayscale, value);
    }
}
