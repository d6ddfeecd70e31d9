using Arena;
using Arena.Engine;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Input;
using Arena.Engine.Scenes;

if (!Switches.TryParse(args, out var switches))
{
    Console.Error.WriteLine(Switches.Help);
    return 2;
}

var world = new World();
TaskScheduler.UnobservedTaskException += (_, unobserved) => world.Report("A task that nobody awaits", unobserved.Exception);

try
{
    using var window = new GameWindow(world, new());
    var frameTimes = new FrameTimes(world, Key.F3) { IsShown = switches.Debug };
    window.Layers.Add(new Renderer(world).Draw);
    window.Layers.Add(frameTimes.Draw);

    new Template("camera", root => root.Add<Camera>()).Spawn(world, new(0, 1.6f, 0));

    if (switches.Frames > 0) window.Run(switches.Frames, switches.Picture);
    else window.Run();
    return 0;
}
catch (Exception error)
{
    world.Report("The game can't go on", error);
    return 1;
}
