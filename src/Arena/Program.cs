using Arena;
using Arena.Common.Metagame.Core;
using Arena.Content;
using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Input;
using Arena.Engine.Storage;

if (!Switches.TryParse(args, out var switches))
{
    Console.Error.WriteLine(Switches.Help);
    return 2;
}

var world = ArenaGame.CreateWorld();
TaskScheduler.UnobservedTaskException += (_, unobserved) => world.Report("A task that nobody awaits", unobserved.Exception);

try
{
    using var preferences = switches.IsTrial ? null : new FileStore(FileStore.PathFor("Arena"), world.Logger);
    using var window = new GameWindow(world, new());
    var frameTimes = new FrameTimes(world, Key.F3) { IsShown = switches.Debug };
    var wardrobe = new Wardrobe(world.Logger, new(PaintedPictures.FolderFor("Arena"), world.Logger));
    window.Layers.Add(WorldRenderer.Create(world, wardrobe).Draw);
    window.Layers.Add(frameTimes.Draw);

    var game = new ArenaGame(world, preferences ?? new MemoryStore(), typeof(Program).Assembly);
    game.Open(Math.Max(switches.Level, 1), switches.Hero is { } hero ? new CharacterId(hero) : null);
    var firstPicture = Task.WhenAll(wardrobe.Prepare(game.NextCast), game.Set.Scenery.Get(game.NextPlace));
    if (switches.Frames > 0) firstPicture.Wait();
    world.Tasks.Run("The start", async () =>
    {
        await firstPicture;
        game.Start();
        _ = game.Set.Sounds.Make(world.Logger);
        _ = wardrobe.Prepare(Roster.All);
        foreach (var place in ArenaList.All) _ = game.Set.Scenery.Get(place);
    });

    if (switches.Frames > 0) window.Run(switches.Frames, switches.Picture);
    else window.Run();
    return 0;
}
catch (Exception error)
{
    world.Report("The game can't go on", error);
    return 1;
}
