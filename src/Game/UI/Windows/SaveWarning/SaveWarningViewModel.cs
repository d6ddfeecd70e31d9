namespace Arena.Game.UI.Windows.SaveWarning;

public sealed class SaveWarningViewModel : PopupViewModelBase;
