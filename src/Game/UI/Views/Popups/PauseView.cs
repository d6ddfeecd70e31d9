/*
 * Turns the buttons of the pause popup into commands of its model. The view decides nothing
 * itself; what happens is up to those who listen to the commands.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Views.Popups;

public sealed class PauseViewModel : PopupViewModelBase
{
    public IActionCommand BackToLobby { get; } = new ActionCommand();
    public IActionCommand OpenSettings { get; } = new ActionCommand();
    public IActionCommand Back { get; } = new ActionCommand();
}

public sealed class PauseView : PopupViewBase<PauseViewModel>
{
    /// <summary>
    /// A layout may leave out this button and the settings one; OnStart wires them only if they are
    /// there.
    /// </summary>
    public Button? LobbyButton { get; set; }
    public Button? SettingsButton { get; set; }
    public Button BackButton { get; set; } = null!;
    public Button CloseButton { get; set; } = null!;

    protected override void OnStart()
    {
        // Both buttons run the same command, so a listener cannot tell them apart.
        BackButton.Clicked += GoBack;
        CloseButton.Clicked += GoBack;
        if (SettingsButton is not null) SettingsButton.Clicked += () => ViewModel!.OpenSettings.Execute();
        if (LobbyButton is not null) LobbyButton.Clicked += () => ViewModel!.BackToLobby.Execute();
    }

    private void GoBack() => ViewModel!.Back.Execute();
}
