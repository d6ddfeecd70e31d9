/*
 * Shows the family policy while the feature is on and the saved game holds no agreement; otherwise
 * returns a finished task, so the queue goes straight on.
 */
namespace Arena.Game.Login;

public sealed class ShowFamilyPolicyPopup(IPopupProvider popups, IGameFeaturesConfiguration features, IGameStateStorage storage)
    : ITriggerableAction
{
    public int Priority => 10;

    public Task Trigger() => features.IsFamilyPolicyEnabled && !storage.Get().IsFamilyPolicyAgreed
        ? popups.Get<FamilyPolicyViewModel>(asSingle: true).ShowAsync()
        : Task.CompletedTask;
}
