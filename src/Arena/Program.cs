using Arena;
using Arena.Engine;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Input;
using Arena.Engine.Physics;
using Arena.Training;

if (!Switches.TryParse(args, out var switches))
{
    Console.Error.WriteLine(Switches.Help);
    return 2;
}

var world = new World(new() { Layers = ArenaLayers.CreateTable() });
ArenaLayers.SetUp(world.Physics.Matrix, world.Layers);
TaskScheduler.UnobservedTaskException += (_, unobserved) => world.Report("A task that nobody awaits", unobserved.Exception);

try
{
    using var window = new GameWindow(world, new());
    var frameTimes = new FrameTimes(world, Key.F3) { IsShown = switches.Debug };
    var wardrobe = new Wardrobe(world.Logger, new(PaintedPictures.FolderFor("Arena"), world.Logger));
    window.Layers.Add(WorldRenderer.Create(world, wardrobe).Draw);
    window.Layers.Add(frameTimes.Draw);

    // Until the game has its levels.
    new TrainingGround(world).Open(wardrobe, switches.Hero);

    if (switches.Frames > 0) window.Run(switches.Frames, switches.Picture);
    else window.Run();
    return 0;
}
catch (Exception error)
{
    world.Report("The game can't go on", error);
    return 1;
}
