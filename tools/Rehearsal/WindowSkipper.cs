/*
 * Each call to Act makes one pass over a fixed list of windows, hiding those shown, then retries a
 * lost battle or starts the next from the main screen. It keeps no progress between calls, so a
 * window that appears later needs another call.
 */
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Rehearsal;

/// <summary>Leads from one battle to the next by the shortest way, through the windows' commands: takes nothing, buys nothing.</summary>
public sealed class WindowSkipper(ArenaGame game)
{
    private readonly IWindowModelsFactory _models = game.Container.Resolve<IWindowModelsFactory>();

    public bool PressesPlay { get; set; } = true;
    public bool Retries { get; set; } = true;

    public void Act()
    {
        Close<FamilyPolicyViewModel>();
        Close<PremiumSubscriptionOfferViewModel>();
        Close<PromoCharacterOfferViewModel>();
        Close<LevelRewardsHyperCasualHeroUnlockViewModel>();
        Close<LevelRewardsHyperCasualCasesViewModel>();
        // Hides the skills window without checking IsShown, so its command runs even when that
        // window is not up.
        if (Close<LevelRewardsHyperCasualRouletteViewModel>()) Model<LevelRewardsHyperCasualSkillsViewModel>().Hide.Execute(null);
        Close<LevelRewardsHyperCasualSkillsViewModel>();
        Close<StarterPackHyperCasualViewModel>();
        Close<OneTimeOfferViewModel>();
        Close<TrySkillViewModel>();
        Close<TryPromoCharacterViewModel>();
        if (Retries && Model<RespawnViewModel>() is { IsShown: true } respawn) respawn.Retry.Execute();
        // Read after the closing above, so a lobby already shown by then is played in the same
        // call.
        if (PressesPlay && Model<MainScreenViewModel>() is { IsShown: true } lobby) lobby.PlayCampaign.Execute();
    }

    private bool Close<T>() where T : WindowViewModelBase
    {
        if (!Model<T>().IsShown) return false;
        Model<T>().Hide.Execute(null);
        return true;
    }

    /// <summary>
    /// Close asks twice, for the check and for the command, so both must reach the same model.
    /// </summary>
    private T Model<T>() where T : WindowViewModelBase => _models.Build<T>(asSingle: true);
}
