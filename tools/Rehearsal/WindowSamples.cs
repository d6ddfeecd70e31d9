using Arena.Common.Metagame.Services;

namespace Arena.Rehearsal;

/// <summary>How to open those windows that need more than to be asked for. Each starts from a new <see cref="WindowStage"/>.</summary>
public static class WindowSamples
{
    public static readonly IReadOnlyDictionary<Type, Action<WindowStage>> All = new Dictionary<Type, Action<WindowStage>>
    {
        // Their mediators need a hero. The gallery's page "battle" shows them filled.
        [typeof(BattleScreenViewModel)] = stage => stage.Model<BattleScreenViewModel>().Show.Execute(null),
        [typeof(InputPopupViewModel)] = stage => stage.Model<InputPopupViewModel>().Show.Execute(null),

        // Lobby and rewards
        [typeof(MainScreenViewModel)] = OpenLobby,
        [typeof(LevelRewardsHyperCasualCasesViewModel)] = OpenCases,
        [typeof(LevelRewardsHyperCasualHeroUnlockViewModel)] = stage =>
        {
            stage.PlayUntil(stage.Resolve<ICharacterUnlockProvider>().Get().GetCampaignLevelRequired() + 3);
            stage.Open<LevelRewardsHyperCasualHeroUnlockViewModel>();
        },
        [typeof(LevelRewardsHyperCasualSkillsViewModel)] = stage =>
        {
            stage.Open<CashPopupViewModel>();
            stage.Open<LevelRewardsHyperCasualRouletteViewModel>().GetBaseReward.Execute();
        },
        [typeof(MoveResourcePopupViewModel)] = OpenCases,

        // Skills and settings
        [typeof(TrySkillViewModel)] = stage =>
        {
            stage.PlayUntil(9);
            stage.Open<TrySkillViewModel>();
        },
        [typeof(TryPromoCharacterViewModel)] = stage =>
        {
            stage.PlayUntil(7);
            stage.Open<TryPromoCharacterViewModel>();
        },

        // Shop and offers
        [typeof(CashShopPopupViewModel)] = stage => stage.Open<CashPopupViewModel>().OpenCashShop.Execute(),
        [typeof(DailyRewardsViewModel)] = stage =>
        {
            for (var claimed = 0; claimed < 2; claimed++) stage.Resolve<IDailyRewardsService>().ClaimReward();
            stage.Open<DailyRewardsViewModel>();
        },
        [typeof(PremiumSubscriptionDailyRewardViewModel)] = stage =>
        {
            stage.Resolve<IPremiumSubscriptionProvider>().Get().DailyRewardTimer.Start(TimeSpan.Zero);
            stage.Open<PremiumSubscriptionDailyRewardViewModel>();
        },
        [typeof(StarterPackHyperCasualViewModel)] = stage =>
        {
            stage.Resolve<IStarterPackOfferService>().TryActivate();
            stage.Open<StarterPackHyperCasualViewModel>();
        },
        [typeof(OneTimeOfferViewModel)] = stage =>
        {
            stage.PlayUntil(11);
            stage.Open<OneTimeOfferViewModel>();
        },
        [typeof(PromoCharacterOfferViewModel)] = stage =>
        {
            stage.PlayUntil(8);
            stage.Open<PromoCharacterOfferViewModel>();
        },
    };

    private static void OpenLobby(WindowStage stage)
    {
        stage.PlayUntil(9);
        var starterPack = stage.Resolve<IStarterPackOfferService>();
        starterPack.TryActivate();
        starterPack.SetOfferShown();
        stage.Open<MainScreenViewModel>();
        stage.Open<CashPopupViewModel>();
        stage.Open<LevelPackProgressPopupViewModel>();
    }

    private static void OpenCases(WindowStage stage)
    {
        stage.Open<CashPopupViewModel>();
        var first = stage.Open<LevelRewardsHyperCasualCasesViewModel>().Cases[0];
        first.Click.Execute(first);
    }
}
