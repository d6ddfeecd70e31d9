/*
 * Turns a marked-up string into spans of plain text, each with the format that holds there. Read
 * walks from one angle bracket to the next and lets Apply judge what stands between. The two share
 * a stack of open tags, each kept with the format from before it. Tags must close in the reverse
 * order of opening, and one left open holds to the end of the text.
 */
using System.Globalization;

namespace Arena.Engine.Interface.Text;

/// <summary>
/// Takes a text with tags apart: &lt;color=#RRGGBB&gt;, &lt;size=30&gt;, &lt;b&gt;, &lt;i&gt;, &lt;s&gt;, &lt;link=id&gt;.
/// What is no tag of these stays as it is written.
/// </summary>
public static class Markup
{
    public static List<TextSpan> Read(string text, TextFormat format)
    {
        if (!text.Contains('<')) return [new(text, format)];
        var spans = new List<TextSpan>();
        var open = new Stack<(string Tag, TextFormat Before)>();
        var start = 0;
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at))
        {
            var end = text.IndexOf('>', at);
            if (end < 0) break;
            var next = Apply(text.AsSpan(at + 1, end - at - 1), format, open);
            if (next is null)
            {
                // The bracket stays text because start doesn't move, and only one letter is
                // skipped, since a real tag may begin before the closing bracket that was found.
                at++;
                continue;
            }

            if (at > start) spans.Add(new(text[start..at], format));
            format = next.Value;
            start = at = end + 1;
        }

        if (start < text.Length) spans.Add(new(text[start..], format));
        return spans;
    }

    /// <summary>The format after a tag; nothing when it is no tag.</summary>
    private static TextFormat? Apply(ReadOnlySpan<char> tag, TextFormat format, Stack<(string Tag, TextFormat Before)> open)
    {
        if (tag.StartsWith("/"))
        {
            // Only the innermost open tag can be closed; a closing tag out of order is shown as
            // written.
            if (open.Count == 0 || !tag[1..].SequenceEqual(open.Peek().Tag)) return null;
            return open.Pop().Before;
        }

        var cut = tag.IndexOf('=');
        var name = cut < 0 ? tag : tag[..cut];
        var value = cut < 0 ? "" : tag[(cut + 1)..].Trim('"').ToString();
        TextFormat? changed = name switch
        {
            "b" => format with { IsBold = true },
            "i" => format with { IsItalic = true },
            "s" => format with { IsStruck = true },
            "link" => format with { Link = value },
            "color" when Color.TryParse(value, out var color) => format with { Color = color },
            "size" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size > 0 => format with { Size = size },
            _ => null,
        };
        if (changed is not null) open.Push((name.ToString(), format));
        return changed;
    }
}
