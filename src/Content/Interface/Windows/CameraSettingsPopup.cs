using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Windows;

/// <summary>One row for each of the three circles on which the camera goes round the hero.</summary>
public static class CameraSettingsPopup
{
    private const float SliderWidth = 435;

    public static readonly Template Template = new("CameraSettingsPopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsPopup(ViewSizeType.Medium, PanelSprites.Plate(Inks.Paper, 3), MenuTexts.Camera);
        var hint = panel.AddText("hint", Place.Lower(36, 1182, 72), "", 27, Inks.OnPaper).Saying(MenuTexts.CameraHint);
        hint.Wraps = true;

        // The ranges of the heights don't overlap, so the circles keep their order. Every range has to hold the authored
        // orbit: the sliders clamp it, and their values are stored when the popup closes.
        popup.Add(new CameraSettingsPopupView
        {
            Top = AddOrbit(panel, 0, MenuTexts.TopOrbit, heights: new(4.7f, 7)),
            Mid = AddOrbit(panel, 1, MenuTexts.MiddleOrbit, heights: new(1.5f, 4.6f)),
            Bot = AddOrbit(panel, 2, MenuTexts.BottomOrbit, heights: new(0.2f, 1.4f)),
            BackButton = close,
        });
    }

    private static CameraOrbitSettingsControl AddOrbit(SceneObject panel, int index, string phrase, Vector2 heights)
    {
        var row = panel.Put(phrase, Place.Upper(126 + index * 180, 1182, 150));
        row.AddImage("rule", Place.Lower(-9, 1182, 6), Sprite.Plain, Inks.Sand);
        row.AddWord("name", Place.Left(0, 234, 63, 6), "", Letters.Head, Inks.Ink, alignment: Align.Left).Saying(phrase);
        var (height, heightLabel) = AddSlider(row, 264, MenuTexts.Height, heights);
        var (radius, radiusLabel) = AddSlider(row, 747, MenuTexts.Distance, new(2, 6.5f));
        return row.Add(new CameraOrbitSettingsControl
        {
            SliderHeight = height, HeightLabel = heightLabel, SliderRadius = radius, RadiusLabel = radiusLabel,
        });
    }

    private static (Slider Slider, Label Value) AddSlider(SceneObject row, float x, string phrase, Vector2 range)
    {
        row.AddText(phrase, Place.UpperLeft(x, 12, SliderWidth, 42), "", 27, Inks.Ink, Align.Left).Saying(phrase);
        var parts = row.Put($"{phrase} value", Place.UpperLeft(x, 60, SliderWidth, 54)).AsSliderWithValue(Inks.Ink);
        (parts.Slider.Maximum, parts.Slider.Minimum) = (range.Y, range.X);
        return parts;
    }
}
