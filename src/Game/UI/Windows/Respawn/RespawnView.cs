using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Respawn;

/// <summary>What a beaten hero may do. Only what the layout has is offered.</summary>
public sealed class RespawnView : PopupViewBase<RespawnViewModel>
{
    public Button? RespawnButton { get; init; }
    public ProcessingButtonView? WatchAdProcessingButton { get; init; }
    public required Button RetryButton { get; init; }

    /// <summary>Closes the popup without a choice.</summary>
    public Button? CloseButton { get; init; }

    protected override void OnBind()
    {
        WatchAdProcessingButton?.Bind(Model.WatchAdButton);
        OnClick(RetryButton, Model.Retry);
        OnClick(RespawnButton, Model.Respawn);
        OnClick(CloseButton, Close);
    }
}
