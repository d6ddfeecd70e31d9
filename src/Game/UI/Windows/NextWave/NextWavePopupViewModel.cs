/*
 * Adds nothing to PopupViewModelBase; it gives the banner its own type.
 */
namespace Arena.Game.UI.Windows.NextWave;

public sealed class NextWavePopupViewModel : PopupViewModelBase;
