using Arena.Content.Demonstrations;

namespace Arena.Content.Interface.Photos;

/// <summary>What a skill's box shows until its film runs, and all that it shows of a skill that has none.</summary>
public static class SkillStills
{
    public static Sprite Of(SkillDefinition skill, FilmStudio studio)
    {
        var icon = PictureBook.Find(skill.IconName);
        return skill.IsPassive
            ? Standing(skill.PreviewName, FigurePhotos.Standing(HeroList.OwnerOf(skill).Figure), icon)
            : Climax(skill.PreviewName, studio.StillOf(skill, 540, 384), icon);
    }

    /// <summary>The skill at work. Its icon stands in until the photo has been taken.</summary>
    private static Sprite Climax(string name, Photo photo, Sprite icon) => Still(name, photo, (painter, size) =>
    {
        if (painter.HasPhoto) painter.DrawCovering(photo, size);
        else PaintEmblem(painter, icon, size / 2, size, between: null);
    });

    /// <summary>The hero from the hips up, beside the icon: for skills that work by themselves.</summary>
    private static Sprite Standing(string name, Photo photo, Sprite icon) => Still(name, photo, (painter, size) =>
    {
        var shown = photo.Size * (Math.Min(size.Y * 1.7f, size.X * 1.4f) / photo.Height);
        var corner = new Vector2(size.X * 0.31f - shown.X / 2, Math.Max(0, size.Y - shown.Y * 0.8f));
        PaintEmblem(painter, icon, size * new Vector2(0.75f, 0.4f), size, between: () => painter.DrawPhoto(corner, shown));
    });

    /// <param name="between">Paints what lies over the burst and under the icon.</param>
    private static void PaintEmblem(IPainter painter, Sprite icon, Vector2 middle, Vector2 size, Action? between)
    {
        var radius = Math.Min(size.X * 0.22f, size.Y * 0.3f);
        painter.Body(Outline.Burst(middle, new(radius), 11, 0.26f, 4), Inks.Sun, Print.FineLine, 2, 2, hasShadow: false);
        between?.Invoke();
        painter.Paint(icon, middle - new Vector2(radius * 0.58f), new(radius * 1.16f));
    }

    private static Sprite Still(string name, Photo photo, Action<IPainter, Vector2> paint) =>
        new(name, FilmSprites.Ground.Size, (painter, size) => painter.Within(Shapes.Box(0, 0, size.X, size.Y), () =>
        {
            FilmSprites.Ground.Paint(painter, size);
            paint(painter, size);
        }))
        { Photo = photo };
}
