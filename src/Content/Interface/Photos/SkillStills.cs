namespace Arena.Content.Interface.Photos;

/// <summary>What a skill's box shows until its film runs, and all that it shows of a skill that has none.</summary>
public static class SkillStills
{
    /// <summary>The move that stands for the skills of a button.</summary>
    private static readonly Dictionary<string, string> Moves = new()
    {
        [SkillFamilies.Attack] = Move.HighKick,
        [Controls.Gadget] = Move.WebShoot,
        [Controls.Power] = Move.SideKick,
        [SkillFamilies.Ultimate] = Move.PowerStrike,
    };

    public static Sprite Of(SkillDefinition skill, Sprite icon)
    {
        var hero = HeroList.OwnerOf(skill).Figure;
        return skill.Buttons is [.., var last]
            ? Striking(skill.PreviewName, hero, Moves.GetValueOrDefault(last.Family, Move.Cross), icon)
            : Standing(skill.PreviewName, hero, icon);
    }

    /// <summary>The hero in the middle of a move, and the skill's icon where the blow lands.</summary>
    private static Sprite Striking(string name, FigureSpec hero, string move, Sprite icon)
    {
        var photo = FigurePhotos.Striking(hero, move);
        return Still(name, photo, icon, (painter, size) => painter.DrawWhole(photo, size * new Vector2(0.7f, 1)));
    }

    /// <summary>The hero from the hips up, beside the icon: for skills that work by themselves.</summary>
    private static Sprite Standing(string name, FigureSpec hero, Sprite icon)
    {
        var photo = FigurePhotos.Standing(hero);
        return Still(name, photo, icon, (painter, size) =>
        {
            var shown = photo.Size * (Math.Min(size.Y * 1.7f, size.X * 1.4f) / photo.Height);
            painter.DrawPhoto(new(size.X * 0.31f - shown.X / 2, Math.Max(0, size.Y - shown.Y * 0.8f)), shown);
        });
    }

    private static Sprite Still(string name, Photo photo, Sprite icon, Action<IPainter, Vector2> paintHero) =>
        new(name, FilmSprites.Ground.Size, (painter, size) => painter.Within(Shapes.Box(0, 0, size.X, size.Y), () =>
        {
            FilmSprites.Ground.Paint(painter, size);
            var radius = Math.Min(size.X * 0.22f, size.Y * 0.3f);
            var middle = size * new Vector2(0.75f, 0.4f);
            painter.Body(Outline.Burst(middle, new(radius), 11, 0.26f, 4), Inks.Sun, Print.FineLine, 2, 2, hasShadow: false);
            paintHero(painter, size);
            painter.Paint(icon, middle - new Vector2(radius * 0.58f), new(radius * 1.16f));
        }))
        { Photo = photo };
}
