/*
 * Lets a string be coloured in a call chain through StyledText.
 */
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.UI.Views.Styles;

public static class TextUtility
{
    public static string SetColor(this string str, Color clr) => StyledText.SetColor(str, clr);
}
