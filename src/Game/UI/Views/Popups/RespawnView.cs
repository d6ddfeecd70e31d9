using Arena.Engine.Interface.Controls;
using Arena.Game.UI.Views.Widgets;

namespace Arena.Game.UI.Views.Popups;

public sealed class RespawnViewModel : PopupViewModelBase
{
    public IActionCommand Respawn { get; } = new ActionCommand();

    /// <summary>Revives the hero for an advertisement.</summary>
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>Plays the level again.</summary>
    public IActionCommand Retry { get; } = new ActionCommand();
}

/// <summary>What a beaten hero may do. Only what the layout has is offered.</summary>
public sealed class RespawnView : PopupViewBase<RespawnViewModel>
{
    public Button? RespawnButton { get; set; }
    public ProcessingButtonView? WatchAdProcessingButton { get; set; }
    public Button RetryButton { get; set; } = null!;

    /// <summary>Closes the popup without a choice.</summary>
    public Button? CloseButton { get; set; }

    protected override void OnBind() => WatchAdProcessingButton?.Bind(ViewModel!.WatchAdButton);

    protected override void OnStart()
    {
        RetryButton.Clicked += () => ViewModel!.Retry.Execute();
        if (RespawnButton is not null) RespawnButton.Clicked += () => ViewModel!.Respawn.Execute();
        if (CloseButton is not null) CloseButton.Clicked += () => ViewModel!.Hide.Execute(null);
    }
}
