/*
 * Adds no state of its own: the fade view works from its Show and Hide calls.
 */
namespace Arena.Game.UI.Windows.Fade;

public sealed class FadePopupViewModel : PopupViewModelBase;
