using Arena.Content;
using Arena.Engine.Logging;
using Arena.Engine.Storage;

namespace Arena.Tests;

public sealed class ProgramTests : IDisposable
{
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
