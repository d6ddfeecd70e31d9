namespace Arena.Gallery;

/// <summary>Film strips: <c>effects NAME</c> shows one effect, <c>effects</c> shows all.</summary>
public static class EffectsGallery
{
    private const string Folder = "gallery";
    private const int Columns = 4;
    private const int CellWidth = 400;
    private const int CellHeight = 300;

    public static void Run(string[] args)
    {
        // Drawn twice as large as shown: that smooths the edges.
        using var stage = new EffectsStage(CellWidth * 2, CellHeight * 2);
        foreach (var scene in EffectScenes.All)
            if (args.Length == 0 || args.Any(scene.Name.StartsWith))
                Film(stage, scene);
    }

    private static void Film(EffectsStage stage, EffectScene scene)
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
