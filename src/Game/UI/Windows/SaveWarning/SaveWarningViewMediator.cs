using Arena.Engine.Storage;

namespace Arena.Game.UI.Windows.SaveWarning;

/// <summary>Warns in every window that nothing is saved, for as long as that is so.</summary>
public sealed class SaveWarningViewMediator(IPreferenceStore preferences, World world) : WindowMediator<SaveWarningViewModel>
{
    protected override void OnInitialize() => world.Watches.EveryFrame(() => preferences.IsFailing, Warn).AddTo(Lifetime);

    private void Warn(bool isFailing)
    {
        if (isFailing) PopupProvider.Show<SaveWarningViewModel>(null, asSingle: true);
        else Hide();
    }
}
