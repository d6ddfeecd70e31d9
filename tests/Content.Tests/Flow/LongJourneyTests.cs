using Arena.Common.Metagame.Services;
using Arena.Engine.Loop;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Services;
using Arena.Game.Tutorial;

namespace Arena.Content.Tests.Flow;

/// <summary>A new game through twenty levels, played by a robot who presses only what is on the screen.</summary>
public class LongJourneyTests
{
    private const int FramesForOneLevel = 20 * 60 * 60;

    private readonly MemoryStore _saved = new();
    private readonly HandTurnedTime _time = new();
    private readonly MemoryLogger _log = new();
    private readonly List<string> _presses = [];

    [Fact]
    public void A_robot_plays_twenty_levels_with_a_restart_and_uses_everything_on_the_way()
    {
        PlayUntil(level: 11);
        _time.Advance(TimeSpan.FromDays(1));
        var game = PlayUntil(level: 21).Container;

        string[] expected =
        [
            "FamilyPolicyPopup playButton", "RouletteScreen multiplyButton", "RouletteScreen takeButton", "CasesScreen free",
            "CasesScreen paid", "SkillPurchaseScreen unlockButton", "SkillsScreen unlockButton", "StoreDialog confirmButton",
            "HeroUnlockScreen hireButton", "TrySkillPopup watchButton", "TryPromoCharacterPopup tryButton",
            "PremiumDailyRewardPopup collectButton",
        ];
        Assert.Empty(expected.Except(_presses));
        Assert.Contains(new OfferId("Offer.Starter"), game.Resolve<IGameStateStorage>().Get().OfferSet.AcceptLog.Keys);
        Assert.Equal(3, game.Resolve<ICharactersProvider>().ObtainedCharacters.Count);
        Assert.NotEqual(LynxHero.Id, game.Resolve<ICharactersProvider>().SelectedCharacter!.Id);
        Assert.Contains("MeetSecondHero", game.Resolve<TutorialController>().GetCompletedSequences());
    }

    /// <summary>Starts the game and leaves it, without any goodbye, when a level has become the current one.</summary>
    private ArenaGame PlayUntil(int level)
    {
        var game = new ArenaGame(ArenaGame.CreateWorld(seed: level, _log, _time), _saved, new(typeof(LongJourneyTests).Assembly));
        var robot = new ScreenRobot(game, attention: 0.6f);
        robot.Pressing += button =>
        {
            _presses.Add($"{button.Window} {button.Name}");
            if (button.Name == "playCampaignBtn")
                Assert.Equal(game.Container.Resolve<IInventoryService>().GetCash().Amount, robot.Screen.Cash());
        };
        game.Start();

        var (flow, levels) = (game.Container.Resolve<GameStateMachine>(), game.Container.Resolve<ICurrentLevelService>());
        for (var isOver = false; !isOver; isOver = levels.LevelNumber >= level)
        {
            PlayWhile(() => flow.ActiveState is not MetaAfterLevelState);
            PlayWhile(() => flow.ActiveState is MetaAfterLevelState);
        }

        return game;

        void PlayWhile(Func<bool> goesOn)
        {
            for (var frame = 0; frame < FramesForOneLevel && goesOn(); frame++)
            {
                robot.Act();
                game.World.Loop.StepFrames(1);
            }

            Assert.True(!_log.Errors.Any(), string.Join('\n', _log.Errors.Distinct().Take(5)));
            Assert.False(goesOn(), $"Stuck in {flow.ActiveState} after {string.Join(", ", _presses.TakeLast(6))}.");
        }
    }
}
