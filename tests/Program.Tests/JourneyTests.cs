using Arena.Content;
using Arena.Engine.Logging;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Units;
using Arena.Game.Units.Signals;
using Arena.Rehearsal;

namespace Arena.Tests;

public sealed class JourneyTests : IDisposable
{
    private const int LongestStage = 5 * 60 * 60;

    /// <summary>Drawing all frames without a graphics card would take minutes.</summary>
    private const int FramesForOnePicture = 12;

    private readonly ChildProgram _program = new();

    [Fact]
    public void The_program_draws_a_picture_on_an_empty_data_folder_and_again_on_the_same_one()
    {
        var picture = Path.Combine(_program.Folder, "picture.png");
        foreach (var isFirstStart in (bool[])[true, false])
        {
            File.Delete(picture);
            var result = _program.RunGame("--frames", "200", "--picture", picture);
            var log = result.Output + result.Errors;
            Assert.Equal(0, result.ExitCode);
            Assert.DoesNotContain("Error", log);
            Assert.Equal(isFirstStart, log.Contains("This is a new installation"));
            using var drawn = SkiaSharp.SKBitmap.Decode(picture);
            Assert.True(drawn.Pixels.Distinct().Count() > 100, "The picture is blank.");
        }
    }

    [Fact]
    public void A_new_player_gets_from_the_consent_to_a_revival_with_pointer_and_keys() => _program.RunScene(PlayTheJourney);

    public void Dispose() => _program.Dispose();

    private static void PlayTheJourney()
    {
        var log = new MemoryLogger();
        var world = ArenaGame.CreateWorld(seed: 1, log);
        using var program = new DesktopGame(world, new MemoryStore(), new MemoryFolder(), new() { Frames = 1 });
        var (game, window) = (program.Game, program.Host.Window);
        var flow = game.Container.Resolve<GameStateMachine>();
        var robot = new ScreenRobot(game, attention: 0.6f);
        var presses = new List<string>();
        robot.Pressing += button => presses.Add($"{button.Window} {button.Name}");

        PlayUntil(() => flow.ActiveState is GameLoopState);
        PlayUntil(() => flow.ActiveState is GamePreparedState);
        robot.Errands.Enqueue("settingsBtn");
        robot.Fights = false;
        PlayUntil(() => flow.ActiveState is GameLoopState);

        // The skill that the tutorial has led to answers a blow by itself.
        var hasUsedSkill = false;
        var hero = game.Container.Resolve<IUnitFactory>().Player!;
        hero.Events.Subscribe<StartCounterReactionSignal>(() => hasUsedSkill = true);
        PlayUntil(() => flow.ActiveState is ContinueGameState);
        PlayUntil(() => flow.ActiveState is GameLoopState);

        Assert.True(hasUsedSkill);
        Assert.Equal(1, hero.Health.Normalize);
        string[] expected =
        [
            "FamilyPolicyPopup playButton", "PremiumOfferPopup closeButton", "RouletteScreen multiplyButton", "SettingsPopup closeButton",
            "RespawnPopup watchAdButton",
        ];
        Assert.Equal(expected, presses.Intersect(expected));

        void PlayUntil(Func<bool> isReached)
        {
            for (var frame = 0; frame < LongestStage && !isReached(); frame++)
            {
                window.IsDrawing = frame % FramesForOnePicture == 0;
                robot.Act();
                window.Run(frames: 1);
            }

            Assert.Empty(log.Errors);
            Assert.True(isReached(), $"Stuck in {flow.ActiveState} after {string.Join(", ", presses.TakeLast(6))}.");
        }
    }
}
