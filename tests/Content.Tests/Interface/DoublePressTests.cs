using Arena.Common.Metagame.Services;
using Arena.Content.Tests.Skills;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Loop;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Local;
using Arena.Game.Services.Store;

namespace Arena.Content.Tests.Interface;

/// <summary>
/// Two equal games: in one a button is pressed once, in the other twice in one frame and again while its window is leaving. They must
/// end alike.
/// </summary>
public class DoublePressTests
{
    private const string Defeat = "defeat";

    public static TheoryData<string> Samples => [.. WindowSetTests.WindowNames, "MainScreen.Gift", "HeroUnlockScreen.Hire"];

    [Theory]
    [MemberData(nameof(Samples))]
    public void Every_button_of_a_window_acts_once(string sample)
    {
        var window = sample.Split('.')[0];

        // A second press on the check box is meant to take the tick away.
        var names = Open().Buttons.Where(seen => seen.Window == window && seen.Name != "checkBox").Select(seen => seen.Name);
        foreach (var name in names.Distinct()) AssertActsOnce(Open, $"{window}/{name}");

        Visit Open()
        {
            var log = new MemoryLogger();
            var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, log, new HandTurnedTime()), new(typeof(DoublePressTests).Assembly));
            stage.Resolve<IAdsService>().Initialize(null);
            stage.Resolve<Purchaser>().Initialize();
            stage.Step(0.1f);
            if (WindowSamples.Variants.TryGetValue(sample, out var open)) open(stage);
            else stage.OpenSample(stage.Windows.Single(known => known.Template.Name == window));
            stage.Step(1);
            return new(stage.Game, log);
        }
    }

    /// <summary>The buttons that only the game's flow or the navigator's history answers. Each way begins in a battle.</summary>
    [Theory]
    [InlineData("BattleScreen/pauseBtn")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/backButton")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/settingsButton", "SettingsPopup/closeButton")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/settingsButton", "SettingsPopup/camera", "CameraSettingsPopup/closeButton")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/lobbyButton")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/lobbyButton", "MainScreen/playCampaignBtn")]
    [InlineData("BattleScreen/pauseBtn", "PausePopup/lobbyButton", "MainScreen/skillsBtn", "SkillsScreen/backButton")]
    [InlineData(Defeat, "RespawnPopup/retryButton")]
    [InlineData(Defeat, "RespawnPopup/watchAdButton")]
    public void The_last_button_of_a_way_through_the_game_acts_once(params string[] way) => AssertActsOnce(() =>
    {
        var battle = new ScreenBattle(level: 2);
        var visit = new Visit(battle.Game, battle.Log);
        foreach (var step in way[..^1])
            if (step == Defeat) SkillTrial.Kill(battle.Hero);
            else visit.WaitFor(step).Click();
        return visit;
    }, way[^1]);

    private static void AssertActsOnce(Func<Visit> begin, string button)
    {
        var (once, twice) = (begin(), begin());
        once.WaitFor(button).Click();
        once.Step(ExitFade.Duration / 2);

        var pressed = twice.WaitFor(button);
        pressed.Click();
        pressed.Click();
        twice.Step(ExitFade.Duration / 2);
        if (!pressed.Object.IsActive) pressed.Click();

        Assert.Equal($"{button}: {once.Finish()}", $"{button}: {twice.Finish()}");
    }

    private sealed class Visit(ArenaGame game, MemoryLogger log)
    {
        public List<SeenButton> Buttons => new ScreenReader(game.World).Buttons();

        public void Step(float seconds) => game.World.Loop.StepFrames((int)(seconds * 60));

        /// <summary>Of equal items in a list, the first.</summary>
        public Button WaitFor(string button)
        {
            for (var tries = 0; tries < 50; tries++, Step(0.2f))
                if (Buttons.Find(seen => PathOf(seen) == button) is { } found)
                    return found.Object.Require<Button>();
            throw new InvalidOperationException($"{button} does not appear.");
        }

        /// <summary>Buys what the store asks about and watches any advertisement to its end. Describes what the player has then.</summary>
        public string Finish()
        {
            var overlays = game.Container.Resolve<Overlays>();
            if (overlays.StoreDialog.Object.IsActive) overlays.StoreDialog.ConfirmButton.Click();
            Step(overlays.AdCard.Object.IsActive ? 7 : 3);
            Assert.Empty(log.Errors);
            var cash = game.Container.Resolve<IInventoryService>().GetCash().Amount;
            return $"cash {cash}, paused {game.World.Clock.IsPaused}, {string.Join(' ', Buttons.Select(PathOf))}";
        }

        private static string PathOf(SeenButton seen) => $"{seen.Window}/{seen.Name}";
    }
}
