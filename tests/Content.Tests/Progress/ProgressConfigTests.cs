using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Game.Progress;
using Arena.Game.Tests.Progress;
using Arena.Game.Units.Stats;

namespace Arena.Content.Tests.Progress;

/// <summary>Rules that the game relies on without testing them. Most breaches would show up as a crash or a lost payment.</summary>
public class ProgressConfigTests
{
    private static readonly GameConfig Authored = ProgressConfig.Create();
    private static readonly TestMeta Meta = new(config: Authored);

    // As the game gets it: written to its JSON form and read back.
    private static readonly GameConfig Config = Meta.Get<IGameConfigProvider>().Get();

    private static readonly Dictionary<string, ContentPackConfig> Packs = Config.ContentPackSet.ToDictionary(pack => pack.Id.ToString()!);

    [Fact]
    public void Nothing_is_lost_in_the_JSON_form()
    {
        var serializer = Meta.Get<IDataSerializer>();
        Assert.Equal(serializer.Serialize(Authored), serializer.Serialize(Config));
    }

    [Fact]
    public void Heroes_have_all_levels_known_stats_and_a_skin()
    {
        Assert.Equal(["Lynx", "Jester", "Vanguard", "Titan", "Comet"], Config.CharacterSet.Select(hero => hero.Id.ToString()));
        foreach (var hero in Config.CharacterSet)
        {
            Assert.Equal(Enumerable.Range(0, hero.Levels.Count), hero.Levels.Select(level => level.Level));
            Assert.InRange(hero.Levels.Count - 1, 20, 30);
            Assert.All(hero.Levels, level => Assert.True(level.LevelUpPrice is ResourcePrice { IsZero: false }));
            Assert.All(hero.Levels.SelectMany(level => level.Stats), stat => Assert.Contains(stat.Name, StatsUtility.Names));
            Assert.NotNull(Roster.Find(hero.Id!));
            Assert.Contains(Config.DefaultCharacterSkinSet, skin => skin.CharacterId == hero.Id);
        }

        Assert.All(Config.CharacterUnlockSequence.Sequence, item => Assert.True(HasHero(item.CharacterId)));
    }

    [Fact]
    public void Skills_are_bought_with_cash_and_once()
    {
        Assert.Distinct(Config.SkillSet.Select(skill => skill.Id.ToString()));
        foreach (var skill in Config.SkillSet)
        {
            Assert.Equal([0, 1], skill.Levels.Select(level => level.Level));
            Assert.True((skill.Levels[0].LevelUpPrice as ResourcePrice)?.FindResource<Cash>()?.Amount > 0, $"{skill.Id} is free.");
        }
    }

    [Fact]
    public void Every_hero_has_10_to_15_skills() => Assert.All(Config.CharacterSet, hero =>
        Assert.InRange(Config.SkillSet.Count(skill => skill.CharacterId == hero.Id), 10, 15));

    [Fact]
    public void A_new_game_has_a_hero_with_a_skill_and_some_cash()
    {
        var pack = Packs[Config.StartGameContentPackId!];
        Assert.True(pack.DropAll);
        var contents = ContentsOf(pack);
        var hero = Assert.IsType<CharacterContent>(contents[0]);
        Assert.All(contents.OfType<SkillContent>(), skill => Assert.Equal(hero.CharacterId, OwnerOf(skill.SkillId)));
        Assert.IsType<SkillContent>(contents[1]);
        Assert.IsType<Cash>(Assert.IsType<ResourceContent>(contents[^1]).Resource);
    }

    [Fact]
    public void Every_level_pays_and_leads_to_a_game_that_exists()
    {
        var campaign = Config.Campaign;
        Assert.All(campaign.RegularRewardSet, reward => Assert.Contains(reward.Rewards, IsCash));
        Assert.All(campaign.MetaGameTypeSet,
            game => Assert.True(game.MetaGameType is MetaGameType.None or MetaGameType.Cases or MetaGameType.Skills));
        Assert.All(campaign.CaseRewardSet.Concat(campaign.BossCaseRewardSet),
            showing => Assert.InRange(showing.Rewards.Count(IsCash), 3, 5));
        AssertThresholds(campaign.ChestRewardSet.Select(chest => chest.CampaignLevel));
        AssertThresholds(campaign.BossChestRewardSet.Select(chest => chest.CampaignLevel));
        AssertThresholds(Config.WelcomeChestSet.Select(chest => chest.CampaignLevel));
        AssertThresholds(Config.GoldenChestSet.Select(chest => chest.CampaignLevel));
        Assert.All(campaign.ChestRewardSet.Concat(campaign.BossChestRewardSet), chest => Assert.IsType<ResourcePrice>(chest.Price));
        Assert.All(campaign.TrySkillSet, trial => Assert.NotNull(OwnerOf(trial.SkillId)));

        // The lobby offers one trial a level, and that of a hero goes first.
        var promotions = Config.PromoCharacterSet.Select(promo => promo.CampaignLevel);
        Assert.Empty(campaign.TrySkillSet.Select(trial => trial.CampaignLevel).Intersect(promotions));
    }

    [Fact]
    public void Every_enemy_grows_in_one_way()
    {
        var enemies = Roster.Enemies.Concat(Roster.Bosses).Select(figure => figure.Name).Order();
        Assert.Equal(enemies, Config.EnemySet.SelectMany(enemy => enemy.Units).Select(unit => unit.ToString()!).Order());
        Assert.All(Config.EnemySet, enemy => AssertThresholds(enemy.StatSet.Select(stats => stats.CampaignLevel)));

        // The campaign never ends, so enemies who went on growing after the heroes would become too strong.
        var lastStep = Config.EnemySet.Max(enemy => enemy.StatSet[^1].CampaignLevel);
        Assert.True(HeroGrowth.LevelAt(lastStep) < HeroGrowth.LevelAt(int.MaxValue));
    }

    [Fact]
    public void Whoever_pays_gets_what_was_shown()
    {
        var starter = Config.StarterPackOffer.Offer;
        Assert.All(Config.OfferSet, offer =>
        {
            Assert.Equal(offer.Id != starter, offer.IsConstant);
            Assert.True(Packs[offer.ContentPackId!].DropAll);
            Assert.Contains(Config.InAppPurchaseSet, purchase => purchase.Id == Assert.IsType<InAppPurchasePrice>(offer.Price).PurchaseId);
        });
        Assert.Equal(24, Config.StarterPackOffer.AvailableDurationHours);
        Assert.Collection(ContentsOf(starter), content => Assert.IsType<SkillContent>(content),
            content => Assert.IsType<Cash>(Assert.IsType<ResourceContent>(content).Resource));

        Assert.True(Config.ShopProductSet.Count >= 3);
        Assert.All(Config.ShopProductSet,
            product => Assert.IsType<Cash>(Assert.IsType<ResourceContent>(ContentsOf(product.OfferId)[0]).Resource));

        // Whoever bought the hero would be asked again, and parts of him would be worth nothing any more.
        Assert.Distinct(Config.PromoCharacterSet.Select(promo => HeroOf(promo).ToString()));
        Assert.All(Config.PromoCharacterSet, promo =>
            Assert.True(promo.CampaignLevel < Config.CharacterUnlockSequence.Sequence.Single(item => item.CharacterId == HeroOf(promo))
                .CampaignLevelRequired));

        // The first hero is the only one who is there for sure, and a skill without its hero is lost.
        Assert.All(Config.Campaign.OneTimeOfferSetConfig, offer =>
            Assert.Equal(Config.CharacterSet[0].Id, OwnerOf(ContentsOf(offer.OfferId).OfType<SkillContent>().First().SkillId)));
    }

    [Fact]
    public void The_store_knows_each_product_by_its_own_name_and_kind()
    {
        Assert.Distinct(Config.InAppPurchaseSet.Select(purchase => purchase.ProductId.ToString()));
        Assert.All(Config.InAppPurchaseSet, purchase =>
        {
            Assert.False(string.IsNullOrEmpty(purchase.ProductId));
            Assert.InRange(purchase.Discount, 0, 0.99);
            Assert.Equal(KindOf(purchase), purchase.Type);
        });

        var subscription = Meta.Get<IInAppPurchaseConfiguration>().GetProductId(Config.PremiumSubscription.PurchaseId);
        Assert.NotNull(Meta.Get<IOfferConfiguration>().FindByInAppProductId(subscription));
        Assert.True(IsCash(Config.PremiumSubscription.DailyReward!));
        Assert.True(Config.PremiumSubscription.CharacterPartsMultiplier > 1);
    }

    [Fact]
    public void A_draw_never_runs_out_of_different_things()
    {
        foreach (var pack in Config.ContentPackSet.Where(pack => !pack.DropAll))
        {
            var most = pack.DropCountSet.Max(drop => drop.Count);
            foreach (var rarity in pack.DropRaritySet)
            {
                var drops = pack.DropSet.Single(set => set.Rarity == rarity.Rarity).ContentDrop.ConvertAll(drop => drop.Content);
                var different = drops.Where((content, i) => !drops.Take(i).Any(content.IsMatch)).Count();
                Assert.True(different >= most, $"{pack.Id} may draw {most} things, but has {different} of the rarity {rarity.Rarity}.");
            }
        }

        Assert.All(Config.ChestSet, chest => Assert.Contains(chest.ContentPackId.ToString()!, Packs.Keys));
        Assert.All(Config.DailyRewards.RewardSets, set => Assert.Equal(7, set.Rewards.Count));
    }

    private static bool IsCash(ContentItem item) => item.Content is ResourceContent { Resource: Cash { Amount: > 0 } };
    private static bool HasHero(CharacterId id) => Config.CharacterSet.Any(hero => hero.Id == id);
    private static CharacterId OwnerOf(SkillId skillId) => Config.SkillSet.Single(skill => skill.Id == skillId).CharacterId;
    private static CharacterId HeroOf(PromoCharacterConfig promo) =>
        Assert.IsType<CharacterContent>(ContentsOf(promo.OfferId)[0]).CharacterId;
    private static List<IContent> ContentsOf(OfferId id) =>
        ContentsOf(Packs[Config.OfferSet.Single(offer => offer.Id == id).ContentPackId!]);

    private static List<IContent> ContentsOf(ContentPackConfig pack) =>
        [.. pack.DropSet.SelectMany(set => set.ContentDrop).Select(drop => drop.Content)];

    private static InAppPurchaseType KindOf(InAppPurchase purchase)
    {
        if (purchase.Id == Config.PremiumSubscription.PurchaseId) return InAppPurchaseType.Subscription;
        var offer = Config.OfferSet.Single(offer => ((InAppPurchasePrice)offer.Price).PurchaseId == purchase.Id);
        return ContentsOf(offer.Id).TrueForAll(content => content is ResourceContent)
            ? InAppPurchaseType.Consumable
            : InAppPurchaseType.NonConsumable;
    }

    private static void AssertThresholds(IEnumerable<int> levels)
    {
        var list = levels.ToList();
        Assert.Equal(1, list[0]);
        Assert.Equal(list.Distinct().Order(), list);
    }
}
