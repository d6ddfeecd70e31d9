namespace Arena.Common.Metagame.Entities;

/// <summary>Where the player stands in the campaign, and what the last completed level earns. It grants nothing itself.</summary>
public sealed class CampaignProgress(
    CampaignProgressState state,
    ICampaignConfiguration campaignConfiguration,
    CharacterUnlock characterUnlock,
    PremiumSubscription premiumSubscription)
{
    private readonly CampaignProgressState _state = AssertUtils.NotNull(state);
    private readonly ICampaignConfiguration _campaignConfiguration = AssertUtils.NotNull(campaignConfiguration);
    private readonly CharacterUnlock _characterUnlock = AssertUtils.NotNull(characterUnlock);
    private readonly PremiumSubscription _premiumSubscription = AssertUtils.NotNull(premiumSubscription);

    /// <summary>The level to play next.</summary>
    public int CurrentLevel
    {
        get => _state.CurrentLevel;
        set => _state.CurrentLevel = value;
    }

    public int LevelsCompleted => CurrentLevel - 1;

    public IReadOnlyList<IContent> LastCompletedLevelLoot
    {
        get => _state.LastCompletedLevelLoot;
        set => _state.LastCompletedLevelLoot = [.. value];
    }

    public bool IsLastCompletedLevelBoss
    {
        get => _state.IsLastCompletedLevelBoss;
        set => _state.IsLastCompletedLevelBoss = value;
    }

    public int CasesMetaGameShownCount
    {
        get => _state.CasesMetaGameShownCount;
        set => _state.CasesMetaGameShownCount = value;
    }

    public int BossCasesMetaGameShownCount
    {
        get => _state.BossCasesMetaGameShownCount;
        set => _state.BossCasesMetaGameShownCount = value;
    }

    public MetaGameType LastMetaGameType => _campaignConfiguration.GetMetaGameType(LevelsCompleted);

    /// <summary>
    /// The configured reward, what the level dropped, and parts of the next hero. A hero who has yet to be hired gets nothing: his reward
    /// would bring him unannounced, and his parts would be worth nothing.
    /// </summary>
    public IReadOnlyList<ContentItem> LastRegularReward =>
        HasCompletedLevel
            ? [
                .. _campaignConfiguration.GetRegularReward(LevelsCompleted)
                    .Where(item => item.Content is not CharacterContent hero || !_characterUnlock.IsToBeHired(hero.CharacterId)),
                .. LastCompletedLevelLoot.Concat(LastCharacterPartsReward)
                    .Select(content => new ContentItem(content, Rarity.Common, hideByDefault: true)),
            ]
            : [];

    /// <summary>Empty when every hero is unlocked; an amount of 0 while the next one is not earned for yet.</summary>
    public IContent[] LastCharacterPartsReward =>
        _characterUnlock.GetCampaignReward(LevelsCompleted, _premiumSubscription.CharacterPartsMultiplier) is { } parts
            ? [new ResourceContent(parts)]
            : [];

    public ChestId LastChestReward =>
        HasCompletedLevel
            ? _campaignConfiguration.GetChestReward(LevelsCompleted, IsLastCompletedLevelBoss)
            : throw new InvalidOperationException("Complete at least one level");

    public IPrice LastChestRewardPrice =>
        HasCompletedLevel
            ? _campaignConfiguration.GetChestRewardPrice(LevelsCompleted, IsLastCompletedLevelBoss)
            : ResourcePrice.Zero;

    public IReadOnlyList<ContentItem> LastCaseReward
    {
        get
        {
            var shownCount = IsLastCompletedLevelBoss ? BossCasesMetaGameShownCount : CasesMetaGameShownCount;
            return shownCount > 0 ? _campaignConfiguration.GetCaseReward(shownCount, IsLastCompletedLevelBoss) : [];
        }
    }

    private bool HasCompletedLevel => LevelsCompleted > 0;

    public void CompleteLevel(IEnumerable<IContent> loot, bool isBoss)
    {
        IsLastCompletedLevelBoss = isBoss;
        CurrentLevel++;
        LastCompletedLevelLoot = [.. loot];
        if (LastMetaGameType != MetaGameType.Cases) return;
        if (isBoss) BossCasesMetaGameShownCount++;
        else CasesMetaGameShownCount++;
    }

    /// <summary>The first resource of this kind in the last regular reward, or one of amount 0.</summary>
    public T GetLastRegularResourceReward<T>() where T : class, IResource, new() =>
        LastRegularReward
            .Select(item => (item.Content as ResourceContent)?.Resource)
            .OfType<T>()
            .FirstOrDefault() ?? new T();
}
