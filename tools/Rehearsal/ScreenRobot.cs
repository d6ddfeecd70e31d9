using Arena.Engine.Input;
using Arena.Engine.Scenes;

namespace Arena.Rehearsal;

/// <summary>
/// Plays the whole game with pointer and keys. In the menus he sees only what is on the screen and presses only that; while the cursor
/// is locked he fights. He follows the tutorial, buys the skills that he can afford and the starter pack, plays his newest hero, and
/// watches an advertisement at every other chance.
/// </summary>
public sealed class ScreenRobot
{
    private const int FramesToThink = 45;
    private const int FramesToWatch = 30;
    private const int FramesToPress = 3;
    private const string CashCounter = "CashPopup";

    private readonly ScriptedInput _input;
    private readonly RobotPlayer _fighter;
    private readonly Dictionary<string, int> _visits = [];
    private readonly List<SceneObject> _pressedInVisit = [];
    private IEnumerator<object?> _hand;
    private string _window = "";
    private bool _hasSeenSkills;

    /// <param name="attention">How good he is in a battle, from 0 to 1.</param>
    /// <param name="input">To take over a running game; without it he has a device of his own.</param>
    public ScreenRobot(ArenaGame game, float attention, ScriptedInput? input = null)
    {
        game.World.Input.Device = _input = input ?? new();
        _fighter = new(game, attention, _input);
        Screen = new(game.World);
        _hand = UseMenus();
    }

    /// <summary>Raised just before he presses a button.</summary>
    public event Action<SeenButton>? Pressing;

    public ScreenReader Screen { get; }

    /// <summary>Names of buttons that he presses in this order, as soon as he sees them.</summary>
    public Queue<string> Errands { get; } = [];

    /// <summary>Otherwise he stands still in a battle.</summary>
    public bool Fights { get; set; } = true;

    private bool WatchesAds => _visits[_window] % 2 == 1;

    /// <summary>Presses what the next frame will read.</summary>
    public void Act()
    {
        if (!_input.IsCursorLocked)
        {
            _hand.MoveNext();
            return;
        }

        if (Fights) _fighter.Act();
        else _input.ReleaseAll();
        if (_window == "") return;
        (_window, _hasSeenSkills, _hand) = ("", false, UseMenus());
    }

    private IEnumerator<object?> UseMenus()
    {
        while (true)
        {
            _input.ReleaseAll();
            for (var frame = 0; frame < FramesToThink; frame++) yield return null;

            // He waits while buttons are still arriving or coins are being counted.
            var (buttons, cash) = (Screen.Buttons().Count, Screen.Cash());
            for (var frame = 0; frame < FramesToWatch; frame++) yield return null;
            if ((buttons, cash) != (Screen.Buttons().Count, Screen.Cash()) || Choose() is not { } button) continue;
            _pressedInVisit.Add(button.Object);
            Pressing?.Invoke(button);
            _input.PointerPosition = button.Pixel;
            for (var frame = 0; frame < 2 * FramesToPress; frame++)
            {
                if (frame == FramesToPress) _input.Hold(Key.MouseLeft);
                yield return null;
            }
        }
    }

    private SeenButton? Choose()
    {
        var all = Screen.Buttons();
        if (all.FindLast(button => button.Window != CashCounter)?.Window is not { } window) return null;
        var buttons = all.FindAll(button => button.Window == window);
        if (window == "AdCard") return null;
        if (window == "StoreDialog") return Named(buttons, "confirmButton");
        if (window != _window) Visit(window);
        if (Errands.TryPeek(out var errand) && Named(buttons, errand) is not null) return Named(buttons, Errands.Dequeue());
        if (Screen.ArrowTarget() is { } target && buttons.Find(button => button.Object == Screen.ButtonAt(target)) is { } pointedAt)
            return pointedAt;
        if (Wish(buttons) is { } wish) return wish;

        // A way out that is locked or has not worked may need something else first.
        var wayOut = WayOut(buttons);
        if (wayOut is not null && !_pressedInVisit.Contains(wayOut.Object)) return wayOut;
        _pressedInVisit.Clear();
        return null;
    }

    private void Visit(string window)
    {
        _window = window;
        _visits[window] = _visits.GetValueOrDefault(window) + 1;
        _pressedInVisit.Clear();
        _hasSeenSkills |= window == "SkillsScreen";
    }

    /// <summary>What he wants of the window before he leaves it.</summary>
    private SeenButton? Wish(List<SeenButton> buttons) => _window switch
    {
        "FamilyPolicyPopup" => Once(buttons, "checkBox"),
        "PremiumDailyRewardPopup" => Once(buttons, "collectButton"),
        "StarterPackPopup" => Once(buttons, "buyButton"),
        "MainScreen" => _hasSeenSkills ? null : Named(buttons, "skillsBtn"),
        "SkillsScreen" => PickNewestHero(buttons) ?? Affordable(buttons) ?? PickSkill(buttons),
        "SkillPurchaseScreen" => WatchesAds ? Affordable(buttons) : null,
        "CasesScreen" => Named(buttons, "free") ?? (WatchesAds ? Once(buttons, "paid") : null),
        "RouletteScreen" => WatchesAds ? Once(buttons, "multiplyButton") : null,
        "TrySkillPopup" => WatchesAds ? Once(buttons, "watchButton") : null,
        "TryPromoCharacterPopup" => WatchesAds ? Once(buttons, "tryButton") : null,
        "RespawnPopup" => WatchesAds ? Once(buttons, "watchAdButton") : null,
        _ => null,
    };

    /// <summary>The first of them that the window has. The screen's own back button comes before that of a panel in it.</summary>
    private static SeenButton? WayOut(List<SeenButton> buttons)
    {
        string[] ways =
        [
            "playCampaignBtn", "playButton", "hireButton", "takeButton", "retryButton", "continueButton", "skipButton", "closeButton",
            "backButton",
        ];
        return ways.Select(name => Named(buttons, name)).FirstOrDefault(button => button is not null);
    }

    private SeenButton? PickNewestHero(List<SeenButton> buttons) =>
        _pressedInVisit.Count == 0 ? buttons.FindLast(button => button.Name == "HeroButton") : null;

    private SeenButton? PickSkill(List<SeenButton> buttons) =>
        buttons.Find(button => button.Name == "SkillNode" && button.Shows("node/body/upgrade") && !_pressedInVisit.Contains(button.Object));

    private SeenButton? Affordable(List<SeenButton> buttons) =>
        buttons.Find(button => button.Name == "unlockButton" && Screen.PriceOn(button) <= Screen.Cash());

    private SeenButton? Once(List<SeenButton> buttons, string name) =>
        _pressedInVisit.Exists(pressed => pressed.Name == name) ? null : Named(buttons, name);

    private static SeenButton? Named(List<SeenButton> buttons, string name) => buttons.Find(button => button.Name == name);
}
