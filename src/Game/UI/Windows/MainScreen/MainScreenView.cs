/*
 * Connects the lobby screen to its view model. OnBind hands the two cards their own view models
 * and turns button clicks into commands, which MainScreenViewMediator answers, or the lobby state
 * for PlayCampaign. OnEnabled resets which objects are visible.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.MainScreen;

/// <summary>The lobby's buttons around the hero.</summary>
public sealed class MainScreenView : ScreenViewBase<MainScreenViewModel>
{
    public required MainScreenOfferView MainScreenOfferView { get; init; }
    public required MainScreenSubscriptionRewardView SubscriptionRewardBtn { get; init; }
    public required Button SkillsBtn { get; init; }
    public required Button CashShopBtn { get; init; }
    public required Button SettingsBtn { get; init; }
    public required Button DailyRewardBtn { get; init; }
    public required Button PlayCampaignBtn { get; init; }
    public IReadOnlyList<SceneObject> SingleCharacterPanels { get; init; } = [];

    protected override void OnBind()
    {
        MainScreenOfferView.Bind(Model.OfferButton);
        SubscriptionRewardBtn.Bind(Model.SubscriptionRewardViewModel);
        OnClick(SkillsBtn, Model.OpenSkills);
        OnClick(CashShopBtn, Model.OpenCashShop);
        OnClick(SettingsBtn, Model.OpenSettings);
        OnClick(DailyRewardBtn, Model.OpenDailyReward);
        OnClick(PlayCampaignBtn, Model.PlayCampaign);
    }

    protected override void OnEnabled()
    {
        foreach (var panel in SingleCharacterPanels) panel.SetActive(true);
        // The click stays wired to OpenDailyReward, but each enabling hides the button, so code
        // that wants it visible must switch it on afterwards.
        DailyRewardBtn.Object.SetActive(false);
    }
}
