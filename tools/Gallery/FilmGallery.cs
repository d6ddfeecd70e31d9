using Arena.Content;
using Arena.Content.Interface.Kit;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Films;

namespace Arena.Gallery;

/// <summary>
/// The skills' films as the interface shows them, a row of moments for each: <c>films</c>, or <c>films lynx comet</c> for these heroes.
/// A skill without a film shows its still.
/// </summary>
public static class FilmGallery
{
    private const int Moments = 8;

    private static readonly Vector2 Size = new(238, 172);

    public static void Run(string[] args)
    {
        var assets = new GameSet(typeof(FilmGallery).Assembly).Settings.AssetDatabase;
        foreach (var hero in args.Length > 0 ? args.Select(name => HeroList.Find(name)!) : HeroList.All)
        {
            using var stage = new InterfaceStage(1920, (int)Size.Y * Math.Max(7, hero.Skills.Count));
            var sheet = InterfaceCanvas.Create(stage.World).Object;
            foreach (var (row, skill) in hero.Skills.Index())
            {
                var clip = assets.GetVideoClipAsset(new(skill.PreviewName)).Video;
                AddPicture(sheet, 0, row).Showing(assets.GetSpriteAsset(new(skill.PreviewName)).Sprite);
                if (clip.Start is not null) AddMoments(stage, sheet, row, clip, skill.Demo.Seconds);
            }

            stage.Save($"gallery/films/{hero.Id}.png");
        }
    }

    private static void AddMoments(InterfaceStage stage, SceneObject sheet, int row, VideoClip clip, float seconds)
    {
        using var film = clip.Start!(new((int)Size.X, (int)Size.Y), stage.World.Logger);
        if (!SpinWait.SpinUntil(() => film.Camera is not null && stage.Renderer.IsReady(film.Camera.World.Drawing), 60_000)) return;
        for (var column = 1; column < Moments; column++)
        {
            var target = film.Camera!.Target = new((int)Size.X * 2, (int)Size.Y * 2);
            for (var frame = 0; frame < seconds * 60 / (Moments - 2); frame++) film.Step();
            stage.Renderer.DrawPictures(film.Camera.World);
            AddPicture(sheet, column, row).Showing(FilmSprites.Ground).Add(new RawImage { Target = target });
        }
    }

    private static SceneObject AddPicture(SceneObject sheet, int column, int row) =>
        sheet.Put("moment", Place.UpperLeft(column * (Size.X + 2), row * Size.Y, Size.X, Size.Y - 2));
}
