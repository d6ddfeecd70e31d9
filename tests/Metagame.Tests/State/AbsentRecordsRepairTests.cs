/*
 * Reads a sparse save and checks that Repair fills in the missing records in place, also inside
 * list elements, without touching the values that were present.
 */
using Arena.Common.Metagame.Tests.Serialization;

namespace Arena.Common.Metagame.Tests.State;

public class AbsentRecordsRepairTests
{
    [Fact]
    public void A_game_saved_before_a_record_existed_gets_a_new_one()
    {
        var state = Json.Read<GameState>(
            """
            {
                "Inventory": {"Cash": {"Amount": 9}},
                "CharacterSet": {"Characters": [{"Id": "Lynx", "Level": 3}]},
                "OfferSet": {"Offers": [{"Id": "A"}]}
            }
            """);

        AbsentRecordsRepair.Repair(state);

        Assert.Equal(9, state.Inventory.Cash.Amount);
        Assert.Equal(0, state.Inventory.AdTokens.Amount);
        Assert.Empty(state.Inventory.Chests);
        Assert.Equal(3, state.CharacterSet.Characters[0].Level.Value);
        Assert.Empty(state.CharacterSet.Characters[0].TemporarySkills);
        // Null remains here, unlike in the missing lists and timers: no selection is a valid
        // state.
        Assert.Null(state.CharacterSet.SelectedCharacter);
        Assert.Equal(TimeSpan.Zero, state.OfferSet.Offers[0].Timer.Duration);
        Assert.Empty(state.OfferSet.AcceptLog);
        // The whole campaign record was absent, and its replacement starts at level 1, not 0.
        Assert.Equal(1, state.CampaignProgress.CurrentLevel);
        Assert.NotNull(state.PremiumSubscription.Timer);
    }
}
