using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Loop;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Local;
using Arena.Game.Services.Store;

namespace Arena.Content.Tests.Interface;

/// <summary>Presses every button of every window, each time in a new game.</summary>
public class DoublePressTests
{
    /// <summary>Its second press takes the tick away again.</summary>
    private const string CheckBox = "checkBox";

    public static TheoryData<string> WindowNames => WindowSetTests.WindowNames;

    [Theory]
    [MemberData(nameof(WindowNames))]
    public void Pressed_twice_in_a_frame_or_while_its_window_leaves_a_button_acts_once(string window)
    {
        var names = new Visit(window).Buttons.Select(button => button.Object.Name).ToList();

        // Of a list of equal items, the first one is enough.
        foreach (var name in names.Distinct().Where(name => name != CheckBox))
        {
            var (once, twice) = (new Visit(window), new Visit(window));
            var pressed = twice.Buttons[names.IndexOf(name)];
            once.Buttons[names.IndexOf(name)].Click();
            pressed.Click();
            pressed.Click();
            once.Step(ExitFade.Duration / 2);
            twice.Step(ExitFade.Duration / 2);
            if (!pressed.Object.IsActive) pressed.Click();

            Assert.Equal($"{name}: {once.Finish()}", $"{name}: {twice.Finish()}");
        }
    }

    private sealed class Visit
    {
        private readonly MemoryLogger _log = new();
        private readonly WindowStage _stage;
        private readonly Overlays _overlays;

        public Visit(string window)
        {
            _stage = new(ArenaGame.CreateWorld(seed: 1, _log, new HandTurnedTime()), new(typeof(DoublePressTests).Assembly));
            _stage.Resolve<IAdsService>().Initialize(null);
            _stage.Resolve<Purchaser>().Initialize();
            Step(0.1f);
            _overlays = _stage.Resolve<Overlays>();
            _stage.OpenSample(_stage.Windows.Single(known => known.Template.Name == window));
            Step(1);
            Buttons = [.. new ScreenReader(_stage.World).Buttons().Where(seen => seen.Window == window).Select(seen => seen.Object.Require<Button>())];
        }

        public List<Button> Buttons { get; }

        public void Step(float seconds) => _stage.Step(seconds);

        /// <summary>Buys what the store asks about and watches any advertisement to its end. Describes what the player has then.</summary>
        public string Finish()
        {
            if (_overlays.StoreDialog.Object.IsActive) _overlays.StoreDialog.ConfirmButton.Click();
            Step(_overlays.AdCard.Object.IsActive ? 6 : 1);
            Assert.Empty(_log.Errors);
            var shown = string.Join(' ', new ScreenReader(_stage.World).Buttons().Select(seen => $"{seen.Window}/{seen.Name}"));
            var asksAgain = _overlays.StoreDialog.Object.IsActive || _overlays.AdCard.Object.IsActive;
            return $"cash {_stage.Resolve<IInventoryService>().GetCash().Amount}, paused {_stage.World.Clock.IsPaused}, {asksAgain}, {shown}";
        }
    }
}
