using System.Globalization;
using Arena.Common.Metagame.Core;
using Arena.Content;
using Arena.Content.Interface;
using Arena.Content.Texts;
using Arena.Engine;
using Arena.Engine.Desktop;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Input;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Input;
using Arena.Game.Services.Cheats;

namespace Arena;

/// <summary>The game in its window, as the program runs it.</summary>
public sealed class DesktopGame : IDisposable
{
    private const string Name = "Arena";

    /// <summary>Opens the window and starts the game. The caller turns its frames.</summary>
    /// <param name="edit">Changes the content before the game reads it.</param>
    public DesktopGame(World world, IPreferenceStore preferences, IDataFolder folder, CommandLine options, Action<GameSet>? edit = null)
    {
        ProcessMemory.KeepSmall();

        // All that is authored comes together while the window opens.
        var inputType = options.Touch ? InputType.TOUCHSCREEN : InputType.KEYBOARD;
        var set = Task.Run(() => new GameSet(typeof(DesktopGame).Assembly, inputType: inputType));
        var pictures = new PaintedPictures(PaintedPictures.FolderFor(Name), world.Logger);
        Host = new(world, new()
        {
            Window = new()
            {
                HasSmoothEdges = options.Smooth ? true : null,
                FitsScreen = options.Frames == 0,
                Lost = Save,
                Refused = options.Frames > 0 ? null : () => FailureWindow.ShowWithoutGraphics(InterfaceTexts.OldGraphics, ""),
            },
            Fonts = Fonts.Sources,
            Pictures = pictures,
            Opening = options.Frames == 0 ? new OpeningPicture(pictures, typeof(GameSet)) : null,
        });
        Host.Window.Layers.Add(new FrameTimes(world, Key.F3) { IsShown = options.Debug }.Draw);
        if (options.Debug) Host.Window.Layers.Add(new DebugKeys(world).Draw);

        Game = new(world, preferences, set.GetAwaiter().GetResult(), Host.Platform);
        edit?.Invoke(Game.Set);
        Game.Container.Instance(folder);
        Game.Container.Instance(new DebugOptions(options.Debug, world.Logger as ErrorCounter));
        var preloader = new LevelPreloader(Game, Host, blocks: options.Frames > 0);
        Game.Start(new() { StartsInBattle = options.IsTrial, Prepare = Prepare, Preloader = preloader });

        async Task Prepare()
        {
            if (options.IsTrial) Game.SkipTo(options.Level, options.Hero is { } hero ? new CharacterId(hero) : null, options.AllSkills);
            await preloader.BlockIfAsked(preloader.Begin());

            // The popups that greet the player come before the first level's fade.
            if (!options.IsTrial) await preloader.Finish();
        }

        void Save()
        {
            (preferences as IDisposable)?.Dispose();
            (folder as IDisposable)?.Dispose();
        }
    }

    public DesktopHost Host { get; }
    public ArenaGame Game { get; }

    /// <summary>Plays until the window is closed, and returns the program's exit code.</summary>
    public static int Run(CommandLine options)
    {
        // Numbers look the same everywhere. The language of the player's system is another matter.
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        var log = new ErrorCounter(new RepeatFilter(new ConsoleLogger(), TimeProvider.System));
        var world = ArenaGame.CreateWorld(logger: log);
        TaskScheduler.UnobservedTaskException += (_, unobserved) => world.Report("A task that nobody awaits", unobserved.Exception);
        string reason, detail;
        try
        {
            Play(world, options);
            if (!world.Loop.IsAborted) return 0;
            (reason, detail) = (InterfaceTexts.GameFailed, log.LastMessage);
            log.Error("The game can't go on because of the error above.");
        }
        catch (NoScreenException refusal)
        {
            log.Error(refusal.Message);
            return 1;
        }
        catch (StoreUnavailableException refusal)
        {
            log.Error(refusal.Message);
            (reason, detail) = refusal.IsInUse
                ? (InterfaceTexts.AlreadyRunning, "")
                : (InterfaceTexts.SaveUnreadable, Path.GetDirectoryName(FileStore.PathFor(Name))!);
        }
        catch (Exception error)
        {
            world.Report("The game can't go on", error);
            (reason, detail) = (InterfaceTexts.GameFailed, error.Message);
        }

        if (options.Frames == 0) FailureWindow.Show(reason, detail, log);
        return 1;
    }

    public void Dispose() => Host.Dispose();

    private static void Play(World world, CommandLine options)
    {
        using var file = options.IsTrial ? null : new FileStore(FileStore.PathFor(Name), world.Logger);
        using var folder = options.IsTrial ? null : new DiskFolder(Path.GetDirectoryName(FileStore.PathFor(Name))!, world.Logger);
        using var game = new DesktopGame(world, file ?? new MemoryStore(), (IDataFolder?)folder ?? new MemoryFolder(), options);
        if (options.Frames > 0) game.Host.Window.Run(options.Frames, options.Picture);
        else game.Host.Window.Run();
    }
}
