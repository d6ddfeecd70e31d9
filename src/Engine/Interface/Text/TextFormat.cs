namespace Arena.Engine.Interface.Text;

/// <summary>How a part of a text is written. Without a colour it has that of its label.</summary>
public readonly record struct TextFormat(
    FontAsset Font, float Size, Color? Color = null, bool IsBold = false, bool IsItalic = false,
    bool IsStruck = false, string? Link = null);

/// <summary>A part of a text in one format.</summary>
public readonly record struct TextSpan(string Text, TextFormat Format);
