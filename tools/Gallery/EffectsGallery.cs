namespace Arena.Gallery;

/// <summary>
/// Film strips: <c>effects NAME</c> shows one effect or the feel of a blow, <c>effects</c> shows all.
/// <c>effects busy</c> shows as much as ever happens at once, <c>effects cost</c> measures it.
/// </summary>
public static class EffectsGallery
{
    private const string Folder = "gallery";
    private const int Columns = 4;
    private const int CellWidth = 400;
    private const int CellHeight = 300;

    public static void Run(string[] args)
    {
        if (args is ["busy" or "cost"])
        {
            using var place = new Stage();
            place.Enter(ArenaList.Named("rooftop"));
            var scene = new BusyScene(place);
            if (args is ["busy"]) scene.Save($"{Folder}/busy.png");
            else scene.Measure();
            return;
        }

        // Drawn twice as large as shown: that smooths the edges.
        using var stage = new Stage(CellWidth * 2, CellHeight * 2);
        stage.Enter(ArenaList.Named("rooftop"));
        foreach (var scene in EffectScenes.All)
            if (IsWanted(scene.Name))
                Film(stage, scene);
        foreach (var blow in Blows.All)
            if (IsWanted(blow.Blow.Name))
                new BlowFilm(stage, blow).Save($"{Folder}/feel-{blow.Blow.Name}.png", CellWidth, CellHeight);

        bool IsWanted(string name) => args.Length == 0 || args.Any(name.StartsWith);
    }

    private static void Film(Stage stage, EffectScene scene)
    {
        stage.Clear();
        stage.Act = scene.SetUp(stage);
        var strip = new FilmStrip(Columns, scene.Frames.Length / Columns, CellWidth, CellHeight);
        for (var frame = 0; frame <= scene.Frames[^1]; frame++)
        {
            stage.Step();
            if (scene.Frames.Contains(frame)) strip.Add(stage.Picture(), $"{scene.Name}  {frame * 1000 / 60} ms");
        }

        strip.Save($"{Folder}/fx-{scene.Name}.png");
    }
}
