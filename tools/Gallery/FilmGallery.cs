/*
 * Lays out one sheet per hero, with a row for each active skill: its still, then six moments of
 * its film. Run reads the assets and places the stills, and AddMoments plays each film twice, once
 * to learn its length and once to photograph it. Start holds back until a film's world can be
 * drawn. The sheet is saved once all its rows are in place.
 */
using Arena.Content;
using Arena.Content.Interface.Kit;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Films;

namespace Arena.Gallery;

/// <summary>
/// The skills' films as the interface shows them, a row of moments for each: <c>films</c>, or <c>films lynx comet</c> for these heroes.
/// Each row begins with the still. The last row has the stills of the skills without a film.
/// </summary>
public static class FilmGallery
{
    /// <summary>
    /// Columns in a row, the still included, so the film supplies six. Seven columns of 274 fit
    /// into the stage's width of 1920.
    /// </summary>
    private const int Moments = 7;

    private static readonly Vector2 Size = new(272, 196);

    public static void Run(string[] args)
    {
        var assets = new GameSet(typeof(FilmGallery).Assembly).Settings.AssetDatabase;
        foreach (var hero in args.Length > 0 ? args.Select(name => HeroList.Find(name)!) : HeroList.All)
        {
            var skills = hero.Skills.Where(skill => !skill.IsPassive).ToList();
            // Room for a row per active skill and one more for the passive ones, but at least 6
            // rows, or 1176 pixels.
            using var stage = new InterfaceStage(1920, (int)Size.Y * Math.Max(6, skills.Count + 1));
            var sheet = InterfaceCanvas.Create(stage.World).Object;
            foreach (var (row, skill) in skills.Index())
            {
                var clip = assets.GetVideoClipAsset(new(skill.PreviewName)).Video;
                AddPicture(sheet, 0, row).Showing(StillOf(skill));
                AddMoments(stage, sheet, row, clip);
            }

            // The skills left over are the passive ones. They go side by side in the row below the
            // last film.
            foreach (var (column, skill) in hero.Skills.Except(skills).Index())
                AddPicture(sheet, column, skills.Count).Showing(StillOf(skill));
            stage.Save($"gallery/films/{hero.Id}.png");
        }

        Sprite StillOf(SkillDefinition skill) => assets.GetSpriteAsset(new(skill.PreviewName)).Sprite;
    }

    private static void AddMoments(InterfaceStage stage, SceneObject sheet, int row, VideoClip clip)
    {
        // A complete run just to count the frames. It is disposed before the second run starts.
        var frames = 0;
        using (var rehearsal = Start(stage, clip))
            for (; !rehearsal.IsOver; frames++) rehearsal.Step();

        using var film = Start(stage, clip);
        for (var column = 1; column < Moments; column++)
        {
            // Each moment gets a target of its own, at twice the shown size, because the sheet
            // keeps referring to it until it is saved. Sharing one would make all moments show the
            // last.
            var target = film.Camera!.Target = new((int)Size.X * 2, (int)Size.Y * 2);
            // The moments are spread evenly and stop short of the end: a film of 100 frames is
            // shown at 14, 28 and so on up to 84. The division rounds down, so under 7 frames the
            // film does not advance.
            for (var frame = 0; frame < frames / Moments; frame++) film.Step();
            stage.Renderer.DrawPictures(film.Camera.World);
            AddPicture(sheet, column, row).Showing(FilmSprites.Ground).Add(new RawImage { Target = target });
        }
    }

    private static IFilm Start(InterfaceStage stage, VideoClip clip)
    {
        var film = clip.Start!(new((int)Size.X, (int)Size.Y), stage.World.Logger);
        // Polls until the film has a camera and the renderer reports its world as loaded, for at
        // most a minute. The film is not stepped meanwhile, so no frames are lost to loading.
        return SpinWait.SpinUntil(() => film.Camera is not null && stage.Renderer.LoadWorld(film.Camera.World.Drawing), 60_000)
            ? film
            : throw new TimeoutException($"{clip.Name} never began.");
    }

    private static SceneObject AddPicture(SceneObject sheet, int column, int row) =>
        sheet.Put("moment", Place.UpperLeft(column * (Size.X + 2), row * Size.Y, Size.X, Size.Y - 2));
}
