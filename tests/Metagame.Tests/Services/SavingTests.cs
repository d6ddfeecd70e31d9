/*
 * Runs the state-changing commands of the services in one long session and checks after each that
 * the saved text has caught up with the state. The commands build on each other: cash, level, lent
 * hero and activated offer from earlier lines are what later lines need, so their order matters.
 */
using System.Runtime.CompilerServices;
using Arena.Common.Metagame.Tests.Serialization;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class SavingTests
{
    private readonly TestGame _game = TestGame.New();

    /// <summary>The player may close the game after any of them.</summary>
    [Fact]
    public void Every_command_saves_what_it_changes()
    {
        AssertSaves(() => _game.Inventory.AddCash(new(1000)));
        AssertSaves(_game.Campaign.CompleteLevel);
        AssertSaves(() => _game.Campaign.MultiplyLastRegularCashReward(2));
        AssertSaves(() => _game.Campaign.CollectLastCaseReward(0));

        // Titan is promoted at level 2, which the CompleteLevel above has reached.
        AssertSaves(_game.Promo.TryOffer);
        AssertSaves(() => _game.Characters.Select(Titan));
        AssertSaves(_game.Skills.RemoveAllTemporary);
        AssertSaves(_game.Characters.RemoveAllTemporary);
        AssertSaves(() => _game.Offers.Buy(new("Titan")));
        // This passes only if the selection changes again, so it relies on RemoveAllTemporary
        // having deselected the lent Titan.
        AssertSaves(() => _game.Characters.Select(Titan));
        AssertSaves(() => _game.Characters.LevelUp(Lynx));

        AssertSaves(() => _game.Skills.ObtainTemporary(Roll));
        AssertSaves(() => _game.Skills.Obtain(Lynx, Kick));
        AssertSaves(_game.StarterPack.TryActivate);
        AssertSaves(_game.StarterPack.SetOfferShown);
        AssertSaves(_game.Premium.Show);
        AssertSaves(_game.DailyRewards.Refresh);
        AssertSaves(() => _game.DailyRewards.ClaimReward());
    }

    private void AssertSaves(Action command, [CallerArgumentExpression(nameof(command))] string name = "")
    {
        // The text must differ, or a command that did nothing would pass. It must also equal the
        // live state written now, which catches a change made after the last save. The caller's
        // expression names the failing command.
        var before = _game.SavedText;
        command();
        Assert.True(_game.SavedText != before && _game.SavedText == Json.Write(_game.State), $"{name} is lost with the program.");
    }
}
