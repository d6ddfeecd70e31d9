namespace Arena.Game.Foundation.Presentation;

/// <summary>Wraps texts in the tags that labels understand.</summary>
public static class StyledText
{
    /// <summary>Tags know no transparency.</summary>
    public static string SetColor(string str, Color color) => $"<color={color.ToHex()}>{str}</color>";

    public static string SetSize(string str, int size) => $"<size={size}>{str}</size>";
    public static string Italic(string str) => $"<i>{str}</i>";
    public static string Bold(string str) => $"<b>{str}</b>";
}
