/*
 * Brings a fresh stage into the state in which a given window has something to show, then opens
 * that window. Two tables hold the recipes as delegates: one is keyed by the type of the view
 * model, the other by a text name for further looks of the same windows. Nothing runs until a
 * caller picks a recipe and hands it a stage. Recipes first set up progress, cash, skills or
 * offers, then open windows, and last fill in values or execute commands. What several recipes
 * need lies in the private methods at the end, and all state is kept in the stage.
 */
using Arena.Common.Metagame.Services;
using Arena.Engine.Drawing;
using Arena.Engine.Scenes;
using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Settings;
using Arena.Game.Services.Ads;
using Arena.Game.Tutorial;

namespace Arena.Rehearsal;

/// <summary>How to open those windows that need more than to be asked for. Each starts from a new <see cref="WindowStage"/>.</summary>
public static class WindowSamples
{
    /// <summary>
    /// The key is the window that is wanted, not always the one that its recipe opens by type. The
    /// loading window comes from its mediator, the cash shop from a command of the cash counter,
    /// the skill cards from the roulette's base reward, and the moving resources from a click on a
    /// case.
    /// </summary>
    public static readonly IReadOnlyDictionary<Type, Action<WindowStage>> All = new Dictionary<Type, Action<WindowStage>>
    {
        [typeof(LoadingPopupViewModel)] = stage => stage.Game.Container.Create<LoadingScreenViewMediator>().Initialize(),

        // Battle
        [typeof(BattleScreenViewModel)] = stage =>
        {
            stage.PlayUntil(10);
            stage.CreateHero();
            var screen = stage.Open<BattleScreenViewModel>();
            (screen.LevelProgress.Value, screen.PlayerHealthBar.Health.Value, screen.PlayerHealthBar.Power.Value) = (0.6f, 0.7f, 0.5f);
        },
        [typeof(InputPopupViewModel)] = stage =>
        {
            // The skills are obtained before the hero is created and the window opens, so that
            // both find them there.
            foreach (var skill in LynxHero.Definition.Skills) stage.Resolve<ISkillService>().ObtainTemporary(skill.Id);
            stage.CreateHero();
            stage.Open<InputPopupViewModel>();
        },
        [typeof(EnemiesHealthPopupViewModel)] = OpenEnemyBars,
        [typeof(CombatMessagesViewModel)] = OpenCombatMessages,
        [typeof(ComboMeterPopupViewModel)] = stage =>
        {
            var meter = stage.Open<ComboMeterPopupViewModel>();
            // Seventeen hits are counted before the level is completed, so the meter ends with a
            // figure of two digits.
            for (var hit = 0; hit < 17; hit++) meter.EnemyHit.Execute();
            meter.LevelComplete.Execute();
        },

        // Lobby and rewards
        [typeof(MainScreenViewModel)] = OpenLobby,
        [typeof(LevelRewardsHyperCasualCasesViewModel)] = OpenCases,
        [typeof(LevelRewardsHyperCasualHeroUnlockViewModel)] = stage =>
        {
            // The level depends on the hero who is next to be unlocked: if he requires level 5,
            // the stage plays until 8.
            stage.PlayUntil(stage.Resolve<ICharacterUnlockProvider>().Get().GetCampaignLevelRequired() + 3);
            stage.Open<LevelRewardsHyperCasualHeroUnlockViewModel>();
        },
        [typeof(LevelRewardsHyperCasualSkillsViewModel)] = OpenCards,
        [typeof(MoveResourcePopupViewModel)] = OpenCases,
        [typeof(TutorialPopupViewModel)] = stage =>
        {
            // The lobby has to be open first, since the arrow is snapped to the skills button of
            // its view.
            OpenLobby(stage);
            var arrow = stage.Open<TutorialPopupViewModel>().Arrow;
            arrow.IsVisible.Value = true;
            arrow.SnapToObject.Execute(stage.View<MainScreenView>().SkillsBtn.Object, TutorialArrowPosition.Right);
        },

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
            // Both claims come before the window opens, so it starts from rewards already claimed
            // rather than from the first day.
            for (var claimed = 0; claimed < 2; claimed++) stage.Resolve<IDailyRewardsService>().ClaimReward();
            stage.Open<DailyRewardsViewModel>();
        },
        [typeof(PremiumSubscriptionDailyRewardViewModel)] = stage =>
        {
            // A timer of zero length leaves nothing to wait for, so the reward is due when the
            // window opens.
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

    /// <summary>Further looks of some windows, by a name that begins with the window's.</summary>
    public static readonly IReadOnlyDictionary<string, Action<WindowStage>> Variants = new Dictionary<string, Action<WindowStage>>
    {
        ["MainScreen.Gift"] = stage =>
        {
            stage.Resolve<IPremiumSubscriptionProvider>().Get().DailyRewardTimer.Start(TimeSpan.Zero);
            OpenLobby(stage);
        },
        ["HeroUnlockScreen.Hire"] = stage =>
        {
            // The question comes before each step: a stage that can unlock a hero already plays
            // nothing, any other plays until 5, then 6, and so on up to the first level that
            // allows it.
            for (var level = 5; !stage.Resolve<ICharacterService>().CanUnlockNext(); level++) stage.PlayUntil(level);
            stage.Open<LevelRewardsHyperCasualHeroUnlockViewModel>();
            stage.Step(2);
        },
        ["CasesScreen.Boss"] = stage =>
        {
            stage.PlayUntil(11);
            OpenCases(stage);
        },
        ["CasesScreen.OtherBoss"] = stage =>
        {
            stage.PlayUntil(21);
            OpenCases(stage);
        },
        ["CasesScreen.Busy"] = stage =>
        {
            OpenCases(stage);
            // The last case is made busy because OpenCases has clicked the first.
            var last = stage.Model<LevelRewardsHyperCasualCasesViewModel>().Cases[^1];
            last.WatchAdButton.IsProcessing.Value = true;
            // The step lets the busy look reach the screen before the hint is placed. The next
            // line needs the case's transform to be set by then.
            stage.Step(0.1f);
            stage.Resolve<IHintService>().Show(last.Transform.Value!.Position, RewardedAdProcessingUiWrapper.NetworkErrorHint);
        },
        ["SkillPurchaseScreen.Poor"] = stage =>
        {
            BeShortOfCash(stage);
            OpenCards(stage);
        },
        ["SkillsScreen.Poor"] = stage =>
        {
            BeShortOfCash(stage);
            var tree = stage.Open<SkillsScreenViewModel>().SkillTreeViewModel;
            // The second skill of the second group. Its view exists only once the screen is open,
            // so this can't come earlier.
            tree.Skills[1][1].Select.Execute(tree.Skills[1][1].View.Value!);
        },
        ["SkillPurchaseScreen.Payday"] = stage =>
        {
            stage.Game.SkipTo(level: 1, allSkills: true);
            OpenCards(stage);
        },
    };

    private static void OpenEnemyBars(WindowStage stage)
    {
        var (camera, bars) = (AddCamera(stage), stage.Open<EnemiesHealthPopupViewModel>());
        // Three enemies side by side: full health at -2, 0.6 at 0 and 0.25 at 2. Only the last,
        // with x above zero, has the attack token.
        foreach (var (x, health) in new[] { (-2, 1), (0, 0.6f), (2, 0.25f) })
        {
            var enemy = new EnemyHealthViewModel();
            (enemy.Health.Value, enemy.HasAttackToken.Value) = (health, x > 0);
            bars.Enemies.Add(enemy);
            enemy.Init.Execute(new(x, 0, 0), camera);
        }
    }

    /// <summary>
    /// Shows each different look of a message once, all at the same time, in a grid of four
    /// columns.
    /// </summary>
    private static void OpenCombatMessages(WindowStage stage)
    {
        AddCamera(stage);
        var (messages, languages) = (stage.Open<CombatMessagesViewModel>(), stage.Resolve<LanguageController>());
        var settings = stage.Resolve<IConfigProviderService>().Get<CombatMessagesViewSettings>();
        // Every message type is paired with every unit type. Pairs that share a look are reduced
        // to one, and the loop drops missing looks before it numbers them, so the grid has no
        // gaps.
        var looks = Enum.GetValues<CombatMessageType>()
            .SelectMany(type => Enum.GetValues<UnitType>().Select(unit => settings.GetViewSettings(new(type, unit)))).Distinct();
        foreach (var (index, look) in looks.OfType<MessageViewSettings>().Index())
        {
            var message = new CombatMessageViewModel();
            messages.CreateMessage.Execute(message);
            // The translation goes into a copy, so the settings keep their untranslated format.
            var translated = look with { MessageFormat = languages.Translate(look.MessageFormat) };
            // The column is the remainder by four, the row the whole quotient. Index 5 gives x = 3
            // - 1 * 2 = 1 and y = 1 * 1.2 - 2 = -0.8.
            message.Setup.Execute(translated, 24, new(3 - index % 4 * 2, index / 4 * 1.2f - 2, 0), Vector3.Zero);
            message.Move.Execute();
        }
    }

    /// <summary>Looks at the origin, for windows that follow places in the world.</summary>
    private static Camera AddCamera(WindowStage stage)
    {
        var stand = new SceneObject(stage.World, "camera");
        stand.Transform.Position = new(0, 0, 7);
        stand.Transform.LookAt(Vector3.Zero);
        var camera = stand.Add<Camera>();
        // Switched on last, when it stands in its place and has its camera.
        stand.SetActive(true);
        return camera;
    }

    /// <summary>
    /// Takes the roulette's base reward, which leads on to the cards. Cash and skills must be
    /// arranged before this call.
    /// </summary>
    private static void OpenCards(WindowStage stage)
    {
        stage.Open<CashPopupViewModel>();
        stage.Open<LevelRewardsHyperCasualRouletteViewModel>().GetBaseReward.Execute();
    }

    private static void BeShortOfCash(WindowStage stage)
    {
        var inventory = stage.Resolve<IInventoryService>();
        // Adds the difference to 160, which may be negative: 500 in cash gives -340, and 50 gives
        // 110.
        inventory.AddCash(new(160 - inventory.GetCash().Amount));
    }

    private static void OpenLobby(WindowStage stage)
    {
        stage.PlayUntil(9);
        var starterPack = stage.Resolve<IStarterPackOfferService>();
        starterPack.TryActivate();
        // The offer is marked as shown before the main screen opens, so that it doesn't count as
        // new there.
        starterPack.SetOfferShown();
        stage.Open<MainScreenViewModel>();
        stage.Open<CashPopupViewModel>();
        stage.Open<LevelPackProgressPopupViewModel>();
    }

    /// <summary>
    /// Clicks the first case as a player would; the command takes the case itself as its argument.
    /// Progress must be set before, as the Boss variants do.
    /// </summary>
    private static void OpenCases(WindowStage stage)
    {
        stage.Open<CashPopupViewModel>();
        var first = stage.Open<LevelRewardsHyperCasualCasesViewModel>().Cases[0];
        first.Click.Execute(first);
    }
}
