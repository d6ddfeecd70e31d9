/*
 * Builds the campaign entity from the saved progress, the configuration, the hero unlocks and the
 * premium subscription.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CampaignProgressProvider(
    IGameStateStorage gameStateStorage,
    ICampaignConfiguration campaignConfiguration,
    ICharacterUnlockProvider characterUnlockProvider,
    IPremiumSubscriptionProvider premiumSubscriptionProvider) : ICampaignProgressProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICampaignConfiguration _campaignConfiguration = AssertUtils.NotNull(campaignConfiguration);
    private readonly ICharacterUnlockProvider _characterUnlockProvider = AssertUtils.NotNull(characterUnlockProvider);
    private readonly IPremiumSubscriptionProvider _premiumSubscriptionProvider =
        AssertUtils.NotNull(premiumSubscriptionProvider);

    /// <summary>
    /// Each call reads the sources again and gives a new entity, so ask again after a change
    /// instead of keeping one. Getting it saves nothing; changes made through it need a surrounding
    /// Change.
    /// </summary>
    public CampaignProgress Get() =>
        new(_gameStateStorage.Get().CampaignProgress,
            _campaignConfiguration,
            _characterUnlockProvider.Get(),
            _premiumSubscriptionProvider.Get());
}
