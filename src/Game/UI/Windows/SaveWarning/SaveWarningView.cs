namespace Arena.Game.UI.Windows.SaveWarning;

/// <summary>One line at the window's edge.</summary>
public sealed class SaveWarningView : PopupViewBase<SaveWarningViewModel>;
