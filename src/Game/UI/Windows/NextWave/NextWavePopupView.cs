namespace Arena.Game.UI.Windows.NextWave;

/// <summary>A banner between two waves.</summary>
public sealed class NextWavePopupView : PopupViewBase<NextWavePopupViewModel>;
