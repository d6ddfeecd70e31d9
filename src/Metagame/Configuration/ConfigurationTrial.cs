using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

/// <summary>Asks a changed configuration what every game will ask it, so that one with gaps is refused before anybody plays.</summary>
public static class ConfigurationTrial
{
    /// <summary>Throws at the first question without an answer. What the authored configuration can't answer either is no fault.</summary>
    public static void Run(GameConfig changed, GameConfig authored)
    {
        foreach (var question in QuestionsOn(authored))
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
        AskForHeroes,
        AskForSkins,
        AskForSkills,
        AskForOffers,
        .. authored.EnemySet.SelectMany(enemy => enemy.Units, (enemy, unit) => (Action<IGameConfigProvider>)(config =>
            new EnemyConfiguration(config).GetStats(unit, enemy.StatSet[0].CampaignLevel))),
    ];

    private static void AskForHeroes(IGameConfigProvider config)
    {
        var heroes = new CharacterConfiguration(config);
        if (heroes.GetAllCharacters().Count == 0) throw new ConfigurationException("No hero is left");
        foreach (var hero in heroes.GetAllCharacters())
            for (var level = Math.Max(1, heroes.GetMaxLevel(hero)); level > 0; level--)
                heroes.GetStats(hero, level);
    }

    private static void AskForSkins(IGameConfigProvider config)
    {
        foreach (var hero in new CharacterConfiguration(config).GetAllCharacters())
            new DefaultCharacterSkinSetConfiguration(config).GetDefaultCharacterSkin(hero);
    }

    private static void AskForSkills(IGameConfigProvider config)
    {
        var skills = config.Get().SkillSet.ToList();
        foreach (var skill in skills.Where(config.Get().IsVisible)) new SkillConfiguration(config).GetLevelUpPrice(skill.Id, 0);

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
        foreach (var offer in config.Get().OfferSet) new OfferConfiguration(config).GetPrice(offer.Id);
        foreach (var entry in config.Get().PromoCharacterSet) new PromoCharactersConfiguration(config).HasOffer(entry.CampaignLevel);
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
