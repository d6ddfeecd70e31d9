/*
 * Builds a view under LabelsParent for each message that the model's command carries, and keeps no
 * reference to it.
 */
namespace Arena.Game.UI.Views.Messages;

public sealed class CombatMessagesViewModel : PopupViewModelBase
{
    /// <summary>
    /// Names the view's method CreateComponent, which takes the command's argument.
    /// </summary>
    [CommandBinding("CreateComponent")]
    public INotifyCommand<CombatMessageViewModel> CreateMessage { get; } = new NotifyCommand<CombatMessageViewModel>();
}

/// <summary>The layer on which words fly off fighters.</summary>
public sealed class CombatMessagesView : PopupViewBase<CombatMessagesViewModel>
{
    public Transform LabelsParent { get; set; } = null!;

    public void CreateComponent(CombatMessageViewModel viewModel) => ComponentFactory.Build(viewModel, LabelsParent);
}
