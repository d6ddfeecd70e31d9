using System.Numerics;
using Arena.Content.Effects;
using Arena.Engine.Effects;

namespace Arena.Gallery;

internal static class EffectsGallery
{
    public static int Run(string[] args)
    {
        using var stage = new EffectsStage(800, 600);
        foreach (var recipe in EffectBook.All)
            if (args.Length == 0 || recipe.Name.StartsWith(args[0])) Film(stage, recipe);
        return 0;
    }

    private static void Film(EffectsStage stage, EffectRecipe recipe)
    {
        int[] frames = [0, 2, 4, 7, 11, 16, 23, 32];
        stage.Look(new(3.9f, 1.35f, 0.75f), new(0, 1, 0.75f));
        var strip = new FilmStrip(4, 2, 400, 300);
        var e = stage.Play(recipe, new(0, 1.2f, 0.75f), Vector3.UnitZ);
        for (var f = 0; f <= 32; f++)
        {
            stage.Step();
            if (frames.Contains(f)) strip.Add(stage.Picture(), $"{recipe.Name} {f * 1000 / 60} ms");
        }
        e.Object.Destroy();
        strip.Save($"/tmp/fx/{recipe.Name}.png");
    }
}
