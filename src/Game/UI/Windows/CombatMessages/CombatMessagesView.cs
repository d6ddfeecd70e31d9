namespace Arena.Game.UI.Windows.CombatMessages;

/// <summary>The layer on which words fly off fighters.</summary>
public sealed class CombatMessagesView : PopupViewBase<CombatMessagesViewModel>
{
    public required Transform LabelsParent { get; init; }

    public void CreateComponent(CombatMessageViewModel viewModel) => ComponentFactory.Build(viewModel, LabelsParent);
}
