using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Respawn;

/// <summary>What a beaten hero may do.</summary>
public sealed class RespawnView : PopupViewBase<RespawnViewModel>
{
    public required Button RespawnButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required Button RetryButton { get; init; }

    /// <summary>Retries as well: closed without a choice, the popup would leave the player beside his fallen hero for good.</summary>
    public required Button CloseButton { get; init; }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        OnClick(RespawnButton, Model.Respawn);
        OnClick(RetryButton, Model.Retry);
        OnClick(CloseButton, Model.Retry);
    }
}
