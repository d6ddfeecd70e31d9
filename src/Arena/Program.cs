using System.Globalization;
using Arena;
using Arena.Common.Metagame.Core;
using Arena.Content;
using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Content.Interface;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Input;
using Arena.Engine.Platform;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Input;

if (!CommandLine.TryParse(args, out var switches))
{
    Console.Error.WriteLine(CommandLine.Help);
    return 2;
}

// Numbers look the same everywhere. The language of the player's system is another matter.
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

var world = ArenaGame.CreateWorld();
TaskScheduler.UnobservedTaskException += (_, unobserved) => world.Report("A task that nobody awaits", unobserved.Exception);

try
{
    using var preferences = switches.IsTrial ? null : new FileStore(FileStore.PathFor("Arena"), world.Logger);

    // All that is authored comes together while the window opens.
    var set = Task.Run(() => new GameSet(typeof(Program).Assembly, inputType: switches.Touch ? InputType.TOUCHSCREEN : InputType.KEYBOARD));
    using var window = new GameWindow(world, new());
    var pictures = new PaintedPictures(PaintedPictures.FolderFor("Arena"), world.Logger);
    var opening = new OpeningPicture(pictures, typeof(GameSet));
    if (switches.Frames == 0) opening.Show();

    var frameTimes = new FrameTimes(world, Key.F3) { IsShown = switches.Debug };
    var wardrobe = new Wardrobe(world.Logger, pictures);
    var worldRenderer = WorldRenderer.Create(world, wardrobe);
    window.Layers.Add(worldRenderer.Draw);
    using var interfaceRenderer = new InterfaceRenderer(world, new FontBook(Fonts.Sources), worldRenderer.PictureOf);
    window.Layers.Add(interfaceRenderer.Draw);
    window.Layers.Add(frameTimes.Draw);
    if (switches.Debug) window.Layers.Add(new DebugKeys(world).Draw);

    if (switches.Frames == 0) window.Layers.Add(opening.Keep);

    var game = new ArenaGame(world, preferences ?? new MemoryStore(), set.GetAwaiter().GetResult());
    game.Container.Instance<IPlatform>(new DesktopPlatform(world.Logger));
    game.Open(Math.Max(switches.Level, 1), switches.Hero is { } hero ? new CharacterId(hero) : null);
    var firstBattle = Task.WhenAll(wardrobe.Prepare(game.NextCast), game.Set.Scenery.Get(game.NextPlace));
    if (switches.Frames > 0) firstBattle.Wait();
    game.Start(firstBattle);

    // The heroes show themselves while the game loads.
    _ = wardrobe.Prepare(Roster.Heroes);
    window.Layers.Insert(0, new HeroPortraits(game.Set, wardrobe, pictures).TakeNext);
    world.Tasks.Run("The rest", async () =>
    {
        await firstBattle;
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
