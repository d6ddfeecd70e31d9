using System.Diagnostics;
using Arena.Content;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Rehearsal;

namespace Arena.Tests;

public sealed class ProgramTests : IDisposable
{
    private const string VirtualScreen = "/usr/bin/Xvfb";

    private readonly ChildProgram _program = new();

    [Theory]
    [InlineData("--hero Nobody", "There is no hero Nobody")]
    [InlineData("--level 0", "--level needs a whole number")]
    [InlineData("--frames", "--frames needs a number")]
    [InlineData("--picture a.png", "--picture needs --frames")]
    [InlineData("--fly", "There is no switch --fly")]
    public void A_wrong_switch_gets_one_sentence(string arguments, string sentence)
    {
        var result = _program.RunGame(arguments.Split(' '));
        Assert.Equal(2, result.ExitCode);
        Assert.StartsWith(sentence, result.Errors);
        Assert.DoesNotContain('\n', result.Errors.Trim());
    }

    [Fact]
    public void Help_is_no_error()
    {
        var result = _program.RunGame("--help");
        Assert.Equal((0, ""), (result.ExitCode, result.Errors));
        Assert.Contains("--hero NAME", result.Output);
    }

    [Fact]
    public void Trying_a_level_leaves_the_saved_game_as_it_is()
    {
        var folder = Path.Combine(_program.Folder, "Arena");
        using (var store = new FileStore(Path.Combine(folder, "preferences.json"), new MemoryLogger()))
        {
            SampleSave.WriteTo(store);
            store.Flush();
        }

        var before = ReadAll();
        Assert.NotEmpty(before);
        var result = _program.RunGame("--level", "3", "--frames", "30");
        Assert.Contains("This is a new installation", result.Output);
        Assert.Equal(before, ReadAll());

        Dictionary<string, string> ReadAll() => Directory.EnumerateFiles(folder).ToDictionary(file => file, File.ReadAllText);
    }

    [Fact]
    public void On_a_screen_that_is_gone_the_program_says_one_sentence()
    {
        if (!OperatingSystem.IsLinux()) return;
        _program.Screen = ":7777";
        var result = _program.RunGame();
        Assert.Equal(1, result.ExitCode);
        Assert.Contains("the screen :7777 is gone", Assert.Single(result.Errors.Trim().Split('\n')));
    }

    [Fact]
    public async Task A_screen_that_goes_during_the_game_ends_it_with_one_sentence_and_the_progress_is_saved()
    {
        if (!File.Exists(VirtualScreen)) return;
        using var screen = Process.Start(new ProcessStartInfo(VirtualScreen, ["-displayfd", "1"]) { RedirectStandardOutput = true })!;
        _program.Screen = $":{await screen.StandardOutput.ReadLineAsync()}";
        var saved = Path.Combine(_program.Folder, "Arena", "preferences.json");
        var game = Task.Run(() => _program.RunGame("--frames", "100000"));
        while (!game.IsCompleted && !(File.Exists(saved) && File.ReadAllText(saved).Contains("ENC-"))) await Task.Delay(100);
        screen.Kill();

        var result = await game;
        Assert.Equal(1, result.ExitCode);
        Assert.Contains("The screen is gone", Assert.Single(result.Errors.Split('\n'), line => line.Contains("Error")));
        var log = new MemoryLogger();
        using var store = new FileStore(saved, log);
        Assert.Equal((true, 0), (store.Has("AppFirstLaunch"), log.Errors.Count()));
    }

    [Fact]
    public void The_loudspeakers_pull_from_the_mixer()
    {
        _program.PlugInLoudspeakers();
        _program.RunScene(PlayUntilHeard);
    }

    public void Dispose() => _program.Dispose();

    private static void PlayUntilHeard()
    {
        var world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
        using var game = new DesktopGame(world, new MemoryStore(), new MemoryFolder(), new() { Level = 1 });
        for (var frame = 0; frame < 60 && !world.Mixer.IsPulled; frame++) game.Host.Window.RunFrame();
        Assert.True(world.Mixer.IsPulled);
    }
}
