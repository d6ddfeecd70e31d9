/*
 * Gives testers shortcuts that go through the ordinary models and campaign service, so cheated
 * contents and levels are applied by the same code as earned ones. The signal types carry no data;
 * their type alone tells them apart.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

/// <summary>Changes the saved game for testers.</summary>
public interface ICheatService
{
    bool IsInterstitialEnabled { get; }

    void ApplyContent(IContent content);
    void ApplyContent(IEnumerable<IContent> contents);

    /// <summary>Completes every level on the way, with its reward. The campaign never moves back.</summary>
    void SetCampaignLevel(int campaignLevel);

    void EnableInterstitialAd();
}

public interface ICheatSignal;

public sealed class SetCampaignLevelCheatSignal : ICheatSignal;

public sealed class CompleteCampaignLevelCheatSignal : ICheatSignal;

public sealed class CheatService(IGameStateStorage gameStateStorage, ICampaignService campaignService, IContentModel contentModel)
    : ICheatService
{
    public bool IsInterstitialEnabled => !gameStateStorage.Get().IsNoAdsPurchased;

    /// <summary>
    /// Wraps the single content in a list, so both overloads share one path and one save.
    /// </summary>
    public void ApplyContent(IContent content) => ApplyContent([AssertUtils.NotNull(content)]);

    public void ApplyContent(IEnumerable<IContent> contents)
    {
        AssertUtils.NotNull(contents);
        gameStateStorage.Change(game => contentModel.ApplyContent(game, contents));
    }

    public void SetCampaignLevel(int campaignLevel)
    {
        AssertUtils.IsValidArg(campaignLevel > 0, nameof(campaignLevel));
        // From level 3 to 5 this completes two levels, each with its own save. A target at or
        // below the current level does nothing.
        for (var level = gameStateStorage.Get().CampaignProgress.CurrentLevel; level < campaignLevel; level++)
            campaignService.CompleteLevel();
    }

    /// <summary>
    /// Clears the very flag that IsInterstitialEnabled reads inverted.
    /// </summary>
    public void EnableInterstitialAd() => gameStateStorage.Change(game => game.State.IsNoAdsPurchased = false);
}
