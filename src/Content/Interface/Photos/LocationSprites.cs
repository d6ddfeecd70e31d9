/*
 * Draws small cards with a picture of an arena inside a paper border. Of pairs a photo, which
 * films the arena in a scene of its own, with a sprite that lays this photo into the card's
 * opening. Unknown uses the same card with a globe instead.
 */
using Arena.Content.Arenas;

namespace Arena.Content.Interface.Photos;

/// <summary>Postcards of the arenas.</summary>
public static class LocationSprites
{
    private const int GroundResolution = 256;

    private static readonly Vector2 Size = new(108, 72);

    /// <summary>For a place that nobody has seen yet.</summary>
    public static readonly Sprite Unknown = new("location", Size, (painter, size) =>
    {
        PaintCard(painter, size);
        painter.Paint(SignIcons.Globe, size * 0.1f, size * 0.8f);
    })
    { Margin = 16 };

    /// <summary>
    /// Of sets a photo on every sprite it returns, so the result is not null here.
    /// </summary>
    public static IEnumerable<Photo> Photos => ArenaList.InEveryLight.Select(place => Of(place).Photo!);

    public static Sprite Of(ArenaScenery place)
    {
        var photo = new ScenePhoto($"{place}", 288, 192, scene =>
        {
            scene.Add(new PlaceRenderer(place, new(GroundResolution)));
            var stand = new SceneObject(scene, "camera");
            stand.Transform.Position = place.Portrait.Eye + Vector3.UnitY;
            stand.Transform.LookAt(place.Portrait.Target + Vector3.UnitY * 1.4f);
            stand.Add(new Camera { FieldOfView = 34 });
        });
        // PaintCard runs first, as an argument, so the card lies under the photo and its opening
        // clips it. Photo and card are both 3:2, so at the card's own size nothing is cut off.
        return new($"location {place}", Size, (painter, size) =>
            painter.Within(PaintCard(painter, size), () => painter.DrawCovering(photo, size)))
        { Margin = 16, Photo = photo };
    }

    /// <summary>Returns the opening for the picture.</summary>
    private static Shape PaintCard(IPainter painter, Vector2 size)
    {
        var corners = Outline.Slab(Vector2.Zero, size, 0.06f, 5, 1.2f);
        painter.Body(corners, Inks.Paper, 4.5f, 5, 5);
        // Growing by -6 shrinks the outline, which leaves the paper showing as a border.
        return painter.Body(Outline.Grow(corners, -6), Inks.Violet, 2, 2, 5, hasShadow: false);
    }
}
