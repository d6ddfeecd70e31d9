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
/// Equal games: in one a button is pressed once, in another twice in one frame and again while its window is leaving. They must end
/// alike, and otherwise than one in which nobody presses it.
/// </summary>
public class DoublePressTests
{
    private const string Defeat = "defeat", Victory = "victory";

    /// <summary>
    /// Switches answer the pointer itself, what comes next is chosen already, and no lobby lies behind the daily rewards. The last buttons
    /// of the ways need the whole game.
    /// </summary>
    private static readonly HashSet<string> DoNothingHere =
    [
        "SettingsPopup/Settings.Music", "SettingsPopup/Settings.Sounds", "SettingsPopup/Settings.Vibration",
        "SettingsPopup/LanguageButton", "SkillsScreen/SkillNode", "PromoCharacterOfferPopup/skill1",
        "DailyRewardsPopup/closeButton",
        .. Ways.Select(way => ((string[])way[1])[^1]),
    ];

    public static TheoryData<string> Samples => [.. WindowSetTests.WindowNames, "MainScreen.Gift", "HeroUnlockScreen.Hire"];

    [Theory]
    [MemberData(nameof(Samples))]
    public void Every_button_of_a_window_acts_once(string sample)
    {
        var window = sample.Split('.')[0];

        // A second press on the check box is meant to take the tick away.
        var names = Open().Buttons.Where(seen => seen.Window == window && seen.Name != "checkBox").Select(seen => seen.Name);
        foreach (var button in names.Distinct().Select(name => $"{window}/{name}"))
            AssertActsOnce(Open, button, mayDoNothing: DoNothingHere.Contains(button));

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

    /// <summary>To the buttons that only the game's flow or the navigator's history answers, each from the battle of a level.</summary>
    public static TheoryData<int, string[]> Ways => new()
    {
        { 2, ["BattleScreen/pauseBtn"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/backButton"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/settingsButton", "SettingsPopup/closeButton"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/settingsButton", "SettingsPopup/camera", "CameraSettingsPopup/closeButton"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/lobbyButton"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/lobbyButton", "MainScreen/playCampaignBtn"] },
        { 2, ["BattleScreen/pauseBtn", "PausePopup/lobbyButton", "MainScreen/skillsBtn", "SkillsScreen/backButton"] },
        { 2, [Defeat, "RespawnPopup/retryButton"] },
        { 2, [Defeat, "RespawnPopup/watchAdButton"] },
        { 2, [Defeat, "RespawnPopup/closeButton"] },
        { 2, [Victory, "CasesScreen/openButton", "CasesScreen/closeButton"] },
        { 3, [Victory, "RouletteScreen/takeButton", "SkillPurchaseScreen/skipButton"] },
        { 3, [Victory, "RouletteScreen/takeButton", "SkillPurchaseScreen/closeButton"] },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void The_last_button_of_a_way_through_the_game_acts_once(int level, string[] way)
    {
        AssertActsOnce(Walk, way[^1]);

        Visit Walk()
        {
            var battle = new ScreenBattle(level);
            var visit = new Visit(battle.Game, battle.Log);
            foreach (var step in way[..^1])
                if (step == Defeat) SkillTrial.Kill(battle.Hero);
                else if (step == Victory) battle.Win();
                else visit.WaitFor(step).Click();
            return visit;
        }
    }

    private static void AssertActsOnce(Func<Visit> begin, string button, bool mayDoNothing = false)
    {
        var (never, once, twice) = (begin(), begin(), begin());
        never.WaitFor(button);
        never.Step(ExitFade.Duration / 2);
        once.WaitFor(button).Click();
        once.Step(ExitFade.Duration / 2);

        var pressed = twice.WaitFor(button);
        pressed.Click();
        pressed.Click();
        twice.Step(ExitFade.Duration / 2);
        if (!pressed.Object.IsActive) pressed.Click();

        var outcome = once.Finish();
        Assert.Equal($"{button}: {outcome}", $"{button}: {twice.Finish()}");
        Assert.True(mayDoNothing || outcome != never.Finish(), $"{button} does nothing.");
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

        /// <summary>
        /// Buys what the store asks about and watches any advertisement to its end. Describes what the player has and sees then.
        /// </summary>
        public string Finish()
        {
            var overlays = game.Container.Resolve<Overlays>();
            if (overlays.StoreDialog.Object.IsActive) overlays.StoreDialog.ConfirmButton.Click();
            Step(overlays.AdCard.Object.IsActive ? 7 : 3);
            Assert.Empty(log.Errors);
            var cash = game.Container.Resolve<IInventoryService>().GetCash().Amount;
            var seen = new List<string>([$"cash {cash}, paused {game.World.Clock.IsPaused}", .. Buttons.Select(PathOf)]);
            foreach (var shown in game.World.Interface.Shown.Graphics)
                seen.Add($"{shown.Graphic.Object.Name} {(shown.Graphic as Image)?.Sprite}{(shown.Graphic as Label)?.Text}");
            return string.Join('\n', seen);
        }

        private static string PathOf(SeenButton seen) => $"{seen.Window}/{seen.Name}";
    }
}
