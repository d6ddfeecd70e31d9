/*
 * Decides on enabling whether the unlock screen has anything to show, then prepares its pictures
 * and progress and starts the view's animation. Progress is drawn in two fills: OnEnable sets the
 * range of the first, and GetPremiumBonus, executed by the view, sets that of the second. Hiring
 * unlocks the hero and hides the screen.
 */
using Arena.Common.Metagame.Entities;
using Arena.Game.Progress.Roster;

namespace Arena.Game.UI.Windows.HeroUnlock;

/// <summary>Shows what a level has added to the next hero's parts, and hires him. With nothing to show, the screen hides at once.</summary>
public sealed class LevelRewardsHyperCasualHeroUnlockVewMediator(
    ICampaignProgressProvider progressProvider, ICharacterUnlockProvider unlockProvider, IPremiumSubscriptionProvider premiumProvider,
    IInventoryService inventoryService, ICharacterService characterService, ICharacterUpgradeService upgradeService,
    HeroSprites heroSprites)
    : WindowMediator<LevelRewardsHyperCasualHeroUnlockViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.Hire, HireCharacter);
        On(ViewModel.GetPremiumBonus, GetPremiumBonus);
    }

    protected override void OnEnable()
    {
        var (unlock, level) = (unlockProvider.Get(), progressProvider.Get().LevelsCompleted);
        // The order counts: Owned needs a next character, and the first test keeps it from being
        // called without one.
        var isShown = unlock.HasNextCharacter && level >= unlock.GetCampaignLevelRequired() && Owned(unlock) >= 1;
        // Set before either way out, so the roulette screen learns also of a skipped hero screen
        // and gets true then.
        WindowModelsFactory.Build<LevelRewardsHyperCasualRouletteViewModel>(asSingle: true).ShouldPlayFullShowAnimation.Value = !isShown;
        if (!isShown)
        {
            Hide();
            return;
        }

        Show();
        var multiplier = premiumProvider.Get().CharacterPartsMultiplier;
        var reward = unlock.GetCampaignReward(level, multiplier)!.Amount;
        // The reward already contains the multiplier: 20 parts at a multiplier of 2 are 10 without
        // premium, which leaves a share of 10.
        var premiumShare = reward - (int)(reward / multiplier);
        // The parts owned already include this reward, so it is taken off to get the state before
        // the level: 30 owned, 20 of them new, 100 required give 0.1.
        ViewModel.CurrentProgress.Value = ShareOf(Owned(unlock) - reward, unlock);
        ViewModel.NewProgress.Value = Math.Min(1, ViewModel.CurrentProgress.Value + ShareOf(premiumShare, unlock));
        ViewModel.IsPremiumSubscriptionActive.Value = true;
        ViewModel.IsHireEnabled.Value = characterService.CanUnlockNext();
        ViewModel.HeroSprite.Value = heroSprites.Get(unlock.NextCharacter!, skin => skin.PromoCharacterSprite);
        ViewModel.HeroGlowSprite.Value = heroSprites.Get(unlock.NextCharacter!, skin => skin.PromoCharacterGlowSprite);
        // Has to come last: the view plays the clip that IsHireEnabled has chosen and starts
        // drawing from CurrentProgress.
        ViewModel.PlayShowAnimation.Execute();
    }

    /// <summary>
    /// The cast keeps the fraction, and the clamp makes surplus parts count as full: 120 of 100
    /// give 1.
    /// </summary>
    private static float ShareOf(int parts, CharacterUnlock unlock) =>
        Math.Clamp(parts / (float)unlock.GetCharacterPartsRequired()!.Amount, 0, 1);

    private int Owned(CharacterUnlock unlock) => inventoryService.GetCharacterParts(unlock.NextCharacter!).Amount;

    private void GetPremiumBonus()
    {
        var unlock = unlockProvider.Get();
        // The second fill starts where the first one ended and runs to the share of all parts
        // owned now.
        ViewModel.CurrentProgress.Value = ViewModel.NewProgress.Value;
        ViewModel.NewProgress.Value = ShareOf(Owned(unlock), unlock);
    }

    private void HireCharacter()
    {
        upgradeService.UnlockNextCharacter();
        Hide();
    }
}
