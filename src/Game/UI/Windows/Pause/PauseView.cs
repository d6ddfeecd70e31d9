/*
 * Turns the pause popup's buttons into commands for PauseViewMediator. The back and close buttons
 * both execute Back.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Pause;

public sealed class PauseView : PopupViewBase<PauseViewModel>
{
    public required Button LobbyButton { get; init; }
    public required Button SettingsButton { get; init; }
    public required Button BackButton { get; init; }
    public required Button CloseButton { get; init; }

    protected override void OnBind()
    {
        OnClick(BackButton, Model.Back);
        OnClick(CloseButton, Model.Back);
        // PressClose clicks the close button itself, so the key takes the same path as the
        // player's click.
        Listen(Model.PressClose, CloseButton.Click);
        OnClick(SettingsButton, Model.OpenSettings);
        OnClick(LobbyButton, Model.BackToLobby);
    }
}
