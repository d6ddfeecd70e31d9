using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Widgets;

/// <summary>Widgets that present a skill.</summary>
public static class SkillWidgets
{
    private const float NameHeight = 96;

    /// <summary>Seconds for which a still is seen before its film, and that the wipe takes to close or to open.</summary>
    private const float StillTime = 0.4f, WipeTime = 0.18f;

    private static readonly Color[] WipeBands = [Inks.Paper, Inks.Sun, Inks.Coral, Inks.Plum];

    /// <summary>A skill's icon on a disc: dark while it is locked, yellow while it can be learned, blue once it is.</summary>
    public static SkillIconView AsSkillIcon(this SceneObject owner) => owner.AsSkillIcon(DiscSprites.Disc);

    /// <param name="ground">Makes the icon's ground in a tone.</param>
    public static SkillIconView AsSkillIcon(this SceneObject owner, Func<Tone, Sprite> ground)
    {
        var size = owner.Rectangle().Width * 0.68f;
        return owner.Add(new SkillIconView
        {
            Background = owner.AddImage("ground", Place.Fill(), null),
            SkillIcon = owner.AddImage("icon", Place.Center(size, size), null),
            UnavailableSkill = new(ground(Tone.Dim), Tone.Dim.Text),
            AvailableSkill = new(ground(Tone.CallToAction), Color.White),
            PurchasedSkill = new(ground(Tone.Blue), Color.White),
        });
    }

    /// <summary>A framed box for a skill's still and film, of any shape. It brings its own picture to draw the film into.</summary>
    public static FilmPreview AsFilm(this SceneObject owner)
    {
        var picture = owner.Put("picture", Place.Fill(FilmSprites.Inset)).Showing(FilmSprites.Ground);
        var film = picture.Put("film", Place.Fill());
        var pixels = film.Rectangle().Size;
        var preview = new FilmPreview
        {
            VideoPlayer = film.Add(new VideoPlayer { Delay = StillTime, CoverTime = WipeTime }),
            RawImage = film.Add<RawImage>(),
            PreviewImage = picture.AddImage("still", Place.Fill(), null),
            Target = new((int)pixels.X, (int)pixels.Y),
        };
        picture.Add(new FilmWipe(preview.VideoPlayer, [.. WipeBands.Select(color => AddBand(picture, color))]));
        owner.AddImage("frame", Place.Fill(), FilmSprites.Frame);
        owner.Add(preview);
        return preview;
    }

    /// <summary>A film above a strip of paper with the skill's icon and name. Best from 480 x 440 up.</summary>
    public static (FilmPreview Film, SkillIconView Icon, LocalizedTextMeshController Name) AsSkillCard(this SceneObject owner)
    {
        const float iconSize = 114;
        var strip = owner.Put("strip", Place.Lower(0, owner.Rectangle().Width, NameHeight + 12));
        strip.Showing(PanelSprites.Plate(Inks.Paper, 7));
        var film = owner.Put("preview", Place.Fill(0, 0, 0, NameHeight)).AsFilm();
        var name = strip.AddWord("name", Place.Fill(iconSize, 18, 18, 6), "", Letters.Head, Inks.Ink).InCapitals();
        var icon = owner.Put("icon", Place.LowerLeft(-15, 12, iconSize, iconSize)).AsSkillIcon();
        return (film, icon, name.Object.Add<LocalizedTextMeshController>());
    }

    public static SkillPreviewView AsSkillPreview(this SceneObject owner)
    {
        var (film, icon, name) = owner.AsSkillCard();
        return owner.Add(new SkillPreviewView { Film = film, SkillIconView = icon, Name = name });
    }

    /// <summary>What the skill does whose name a label shows, for a ground of paper.</summary>
    public static Label AddSkillAbout(this SceneObject parent, Place place, LocalizedTextMeshController name, float size, Vector2 alignment)
    {
        var about = parent.AddText("about", place, "", size, Color.FromHex(0x54426B), alignment);
        about.Wraps = true;
        about.Object.Add(new SkillAbout(name, about.Object.Add<LocalizedTextMeshController>()));
        return about;
    }

    private static Image AddBand(SceneObject picture, Color color)
    {
        var band = picture.AddImage("wipe", Place.Fill(), Sprite.Plain, color);
        (band.Fill, band.FillSlant, band.FillAmount) = (FillKind.FromLeft, 0.3f, 0);
        return band;
    }
}
