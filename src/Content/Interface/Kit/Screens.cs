using Arena.Engine.Interface.Pointer;

namespace Arena.Content.Interface.Kit;

/// <summary>What whole screens are made of.</summary>
public static class Screens
{
    /// <summary>Free space along the edges of the window.</summary>
    public const float Margin = 36;

    private const float EntranceDistance = 180;

    /// <summary>An opaque page over the whole window. The world is not drawn behind it.</summary>
    /// <param name="page">One of <see cref="PageSprites"/>.</param>
    public static SceneObject AddPage(this SceneObject screen, Sprite page)
    {
        var ground = screen.Put("page", Place.Fill()).Showing(page);
        ground.Add<PointerBlocker>();
        ground.Add<WorldCover>();
        return ground;
    }

    /// <summary>The back button in the upper left corner, with the screen's name beside it.</summary>
    public static Button AddScreenHeader(this SceneObject screen, string phrase, float nameWidth = 600)
    {
        var header = screen.Put("header", Place.UpperLeft(Margin, 30, 114 + nameWidth, 78)).Entering(Align.Upper);
        header.AddWord("name", Place.Fill(114, 0, 0, 0), "", Letters.ScreenName, Inks.Paper, Letters.Printed, Align.Left)
            .Saying(phrase).Leaning(2);
        return header.Put("backButton", Place.Left(0, 84, 78)).AsButton(Tone.Purple, icon: SignIcons.Back).Sounding(Sfx.UiBack).Button;
    }

    /// <summary>A shouted title with a rim of paper.</summary>
    public static Label AddTitle(
        this SceneObject parent, Place place, string phrase, float size = Letters.Title, Vector2? alignment = null) =>
        parent.AddWord("title", place, "", size, Inks.Lemon, Letters.FieryRimmed, alignment).Saying(phrase).Leaning(2.5f);

    /// <summary>Has the part slide in whenever it appears.</summary>
    /// <param name="side">Where it comes from: one of <see cref="Align"/>.</param>
    /// <param name="order">Parts with a higher number come a little later.</param>
    public static SceneObject Entering(this SceneObject part, Vector2 side, int order = 0)
    {
        if (part.Get<CanvasGroup>() is null) part.Add<CanvasGroup>();
        part.Add(new EntranceMotion((side - Align.Center) * 2 * EntranceDistance, order));
        return part;
    }
}
