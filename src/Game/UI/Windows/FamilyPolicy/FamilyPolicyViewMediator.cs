/*
 * Drives the consent popup. OnEnable shows it, takes both addresses from the service config and
 * reports the showing. A click on the box only flips the tick; the saved state changes when play
 * is pressed, and the popup then hides.
 */
using Arena.Game.Services.Links;

namespace Arena.Game.UI.Windows.FamilyPolicy;

/// <summary>Saves the player's consent. Every showing starts unticked.</summary>
public sealed class FamilyPolicyViewMediator(IGameStateStorage gameStateStorage, IConfigProviderService configs, IAnalytics analytics)
    : WindowMediator<FamilyPolicyViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.CheckBoxClick, CheckBoxClick);
        On(ViewModel.PlayClick, PlayClick);
    }

    protected override void OnEnable()
    {
        Show();
        var serviceData = configs.Get<ServiceData>();
        ViewModel.PrivacyPolicyUrl.Value = serviceData.PrivacyUrl;
        ViewModel.TermOfUseUrl.Value = serviceData.TermsUrl;
        ViewModel.IsAgreed.Value = false;
        analytics.AgreementScreenShown();
    }

    private void CheckBoxClick()
    {
        // The play button follows this value through its binding, so a second click disables it
        // again.
        ViewModel.IsAgreed.Value = !ViewModel.IsAgreed.Value;
        analytics.AgreementSigned();
    }

    private void PlayClick()
    {
        analytics.AgreementCommitted();
        gameStateStorage.Change(game => game.State.IsFamilyPolicyAgreed = true);
        Hide();
    }
}
