using Arena.Common.Metagame.Entities;

namespace Arena.Game.UI.Windows.SkillPurchase;

/// <summary>Sells the next skills of the selected hero after a level, and triples the level's cash for an advertisement.</summary>
public sealed class LevelRewardsHyperCasualSkillsVewMediator(
    ICampaignProgressProvider progressProvider, ISkillService skillService, ICharacterService characterService,
    IInventoryService inventoryService, SkillPreviews previews, RewardedButton rewardedButton, ResourceFlight flight, IAnalytics analytics)
    : WindowMediator<LevelRewardsHyperCasualSkillsViewModel>
{
    public const int SkillsCount = 2;
    public const int CashMultiplier = 3;

    private CharacterId Hero => characterService.GetSelected()!.Id;

    protected override void OnInitialize()
    {
        On(ViewModel.CollectMissionReward, CollectRegularReward);
        On(ViewModel.WatchAd, GetBonusReward);
    }

    protected override void OnEnable()
    {
        Show();
        ViewModel.Skills.Clear();
        ViewModel.ClearSkills.Execute();
        SetupSkills();
    }

    protected override void OnDisable() => rewardedButton.Release();

    private void SetupSkills()
    {
        var offered = skillService.GetSkillsTree(Hero)
            .Where(slot => slot.IsUnlocked && !slot.Skill.IsObtained && skillService.HasObtainedParentSkills(Hero, slot.Skill.Id))
            .Take(SkillsCount).Select(slot => slot.Skill).ToList();
        ViewModel.ShowSkills.Value = offered.Count > 0;
        foreach (var skill in offered)
        {
            var card = new LevelRewardsHyperCasualSkillViewModel();
            previews.Fill(card, skill.Id, SkillIconViewModel.SkillUpgradeState.CanUpgrade);
            card.Price.Value = (skill.LevelUpPrice as ResourcePrice)?.FindResource<Cash>()?.Amount ?? 0;
            inventoryService.GetCash().Subscribe(_ => card.CanPay.Value = skillService.CanObtain(Hero, skill.Id)).AddTo(WhileShown);
            card.Click.Subscribe(_ => Buy(card, skill)).AddTo(WhileShown);
            ViewModel.Skills.Add(card);
        }
    }

    private void Buy(LevelRewardsHyperCasualSkillViewModel card, Skill skill)
    {
        if (card.IsUnlocked.Value) return;
        if (!skillService.CanObtain(Hero, skill.Id))
        {
            PopupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);
            return;
        }

        var price = skill.LevelUpPrice as ResourcePrice;
        skillService.Obtain(Hero, skill.Id);
        card.IsUnlocked.Value = true;
        analytics.SkillPurchase(card.SkillId.Value, skillService.GetObtainedSkills(Hero).Count);
        if (price is not null) analytics.SpendResource(price, "hero-skill-buy");
    }

    /// <summary>Only the flight: the reward was granted when the level was completed.</summary>
    private void CollectRegularReward() =>
        flight.Fly(progressProvider.Get().GetLastRegularResourceReward<Cash>(), ViewModel.RewardTransform.Value);

    private void GetBonusReward()
    {
        if (ViewModel.ShowRewardMultiplier.Value)
            rewardedButton.Press(ViewModel.WatchAdButton, $"X{CashMultiplier}", CollectMultipliedBonus);
    }

    private void CollectMultipliedBonus()
    {
        ViewModel.ShowRewardMultiplier.Value = false;
        var bonus = new Cash(ViewModel.LevelReward.Value * (CashMultiplier - 1));
        inventoryService.AddCash(bonus);
        ViewModel.LevelReward.Value += bonus.Amount;
        analytics.CollectResource(bonus, $"X{CashMultiplier}Reward");
        flight.Fly(bonus, ViewModel.BonusRewardTransform.Value);
    }
}
