using Arena.Common.Metagame.State;
using Arena.Engine.Storage;

namespace Arena.Game.Progress;

/// <summary>Brings saved games of older versions up to date.</summary>
public sealed class GameStateMigration(
    ICharacterUnlockConfiguration characterUnlockConfiguration,
    IStarterPackOfferConfiguration starterPackOfferConfiguration,
    IPreferenceStore preferences)
{
    private const string NoAdsKey = "NoAds";
    private static readonly Version OffersInOneSet = new("0.3.0");

    public void Migrate(GameState state)
    {
        // Every version wrote its number, so a text that is none says nothing about age. Leave such a game as it is.
        if (Version.TryParse(state.ClientVersion, out var version) && version < OffersInOneSet) MoveOffersIntoOneSet(state);
    }

    private void MoveOffersIntoOneSet(GameState state)
    {
        state.OfferSet.AcceptLog = [];
        if (preferences.GetInt(NoAdsKey) != 0) state.IsNoAdsPurchased = true;
        if (state.StarterPackOffer.ExpireDate.IsStarted && starterPackOfferConfiguration.OfferId is { } offerId)
        {
            state.OfferSet.Offers.Add(new()
            {
                Id = offerId,
                IsForciblyShown = state.StarterPackOffer.IsShowedOnce,
                Timer = state.StarterPackOffer.ExpireDate,
            });
        }

        state.CharacterUnlock.UnlockSequence = characterUnlockConfiguration.GetUnlockSequence();
    }
}
