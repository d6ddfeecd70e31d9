namespace Arena.Game.UI.Views.Popups;

public sealed class NextWavePopupViewModel : PopupViewModelBase;

/// <summary>A banner between two waves.</summary>
public sealed class NextWavePopupView : PopupViewBase<NextWavePopupViewModel>;
