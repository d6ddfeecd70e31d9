using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

/// <summary>Asks a changed configuration what every game will ask it, so that one with gaps is refused before anybody plays.</summary>
public static class ConfigurationTrial
{
    /// <summary>Throws at the first question without an answer. What the authored configuration can't answer either is no fault.</summary>
    /// <param name="changed">What is to be tried.</param>
    /// <param name="authored">What the game starts with otherwise.</param>
    /// <param name="further">Questions of those who know more than the configuration.</param>
    public static void Run(GameConfig changed, GameConfig authored, params IEnumerable<Action<IGameConfigProvider>> further)
    {
        LeftOutMembers.Refuse(changed, nameof(GameConfig));
        foreach (var question in QuestionsOn(authored).Concat(further))
            try
            {
                question(new Candidate(changed));
            }
            catch when (!IsAnswered(question, authored))
            {
            }
    }

    private static IEnumerable<Action<IGameConfigProvider>> QuestionsOn(GameConfig authored) =>
    [
        config => new CampaignConfiguration(config).GetRegularReward(1),
        config => new CampaignConfiguration(config).GetMetaGameType(1),
        config => new CampaignConfiguration(config).GetCaseReward(1, isBossLevel: false),
        config => new CampaignConfiguration(config).GetCaseReward(1, isBossLevel: true),
        config => new DailyRewardsConfiguration(config).GetRewardSetId(new DefaultRandomService(1)),
        config => new ContentPackConfiguration(config).GetContentDrop(new GameConfiguration(config).GetInitialContentPack()),
        AskForDailyRewards,
        AskForPacks,
        AskForHeroes,
        AskForSkins,
        AskForSkills,
        AskForOffers,
        AskForUnlocks,
        .. authored.EnemySet.SelectMany(enemy => enemy.Units, (enemy, unit) => (Action<IGameConfigProvider>)(config =>
            new EnemyConfiguration(config).GetStats(unit, enemy.StatSet[0].CampaignLevel))),
    ];

    private static void AskForHeroes(IGameConfigProvider config)
    {
        var heroes = new CharacterConfiguration(config);
        if (heroes.GetAllCharacters().Count == 0) throw new ConfigurationException("No hero is left");
        foreach (var hero in heroes.GetAllCharacters())
        {
            var highest = heroes.GetMaxLevel(hero);
            for (var level = Math.Max(1, highest); level > 0; level--) heroes.GetStats(hero, level);
            for (var level = 1; level < highest; level++) heroes.GetLevelUpPrice(hero, level);
        }
    }

    private static void AskForDailyRewards(IGameConfigProvider config)
    {
        if (config.Get().DailyRewards.RefreshTimerAtUtc is var time && (time < TimeSpan.Zero || time >= TimeSpan.FromDays(1)))
            throw new ConfigurationException($"Daily rewards can't be refreshed at {time}: it is no time of day");
        foreach (var set in config.Get().DailyRewards.RewardSets) new DailyRewardsConfiguration(config).GetRewards(set.Id);
    }

    /// <summary>What can be drawn from may all be hidden for now, but there has to be a way to draw.</summary>
    private static void AskForPacks(IGameConfigProvider config)
    {
        var (packs, random) = (new ContentPackConfiguration(config), new DefaultRandomService(1));
        foreach (var pack in config.Get().ContentPackSet.Where(pack => !packs.ShouldDropAll(pack.Id)))
        {
            packs.GetDropCount(pack.Id, random);
            packs.GetDropRarity(pack.Id, random);
            foreach (var rarity in pack.DropRaritySet.Where(entry => entry.Weight > 0)) packs.GetContentDrop(pack.Id, rarity.Rarity);
        }
    }

    private static void AskForSkins(IGameConfigProvider config)
    {
        foreach (var hero in new CharacterConfiguration(config).GetAllCharacters())
            new DefaultCharacterSkinSetConfiguration(config).GetDefaultCharacterSkin(hero);
    }

    private static void AskForSkills(IGameConfigProvider config)
    {
        var skills = config.Get().SkillSet.ToList();
        var prices = new SkillConfiguration(config);
        foreach (var skill in skills.Where(config.Get().IsVisible))
            for (var level = Math.Max(1, prices.GetMaxLevel(skill.Id)); level > 0; level--)
                prices.GetLevelUpPrice(skill.Id, level - 1);

        // Those that open no other are taken away until only rings are left.
        for (var before = 0; before != skills.Count;)
        {
            before = skills.Count;
            skills = [.. skills.Where(skill => skills.Exists(other => skill.UnlockSkills.Contains(other.Id)))];
        }

        if (skills.Count > 0) throw new ConfigurationException($"The skill {skills[0].Id} opens itself in the end");
    }

    /// <summary>Two of one id, or two promotions after one level, would end the lobby.</summary>
    private static void AskForOffers(IGameConfigProvider config)
    {
        var purchases = new InAppPurchaseConfiguration(config);
        foreach (var purchase in purchases.GetAllPurchases())
            AssertUtils.NotEmpty(purchases.GetProductId(purchase.Id), $"androidId of {purchase.Id}");
        foreach (var offer in config.Get().OfferSet) new OfferConfiguration(config).GetPrice(offer.Id);
        foreach (var product in new ShopConfiguration(config).GetAllProducts())
            if (!new OfferConfiguration(config).IsConstant(product))
                throw new ConfigurationException($"{product} is in the shop, but not constant");
        foreach (var entry in config.Get().PromoCharacterSet) new PromoCharactersConfiguration(config).HasOffer(entry.CampaignLevel);
    }

    /// <summary>A new game keeps a copy of them for good, and looks in it for the one entry of a hero.</summary>
    private static void AskForUnlocks(IGameConfigProvider config)
    {
        var sequence = config.Get().CharacterUnlockSequence.Sequence;
        foreach (var unlock in sequence)
        {
            AssertUtils.NotEmpty(unlock.CharacterId);
            sequence.GetSingle(other => other.CharacterId == unlock.CharacterId, "for character", unlock.CharacterId);
        }
    }

    private static bool IsAnswered(Action<IGameConfigProvider> question, GameConfig config)
    {
        try
        {
            question(new Candidate(config));
            return true;
        }
        catch
        {
            return false;
        }
    }

    private sealed record Candidate(GameConfig Config) : IGameConfigProvider
    {
        public GameConfig Get() => Config;
    }
}
