using System.Collections.Concurrent;
using System.Text;
using Arena.Engine.Interface.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// The fonts of the interface. Letters that a font lacks come from those that stand in, and then from the system's.
/// Texts are drawn on several threads at once.
/// </summary>
public sealed class FontBook : ITextMeasurer
{
    private const float MeasuredSize = 100;

    /// <summary>Each text is painted only once, so the painter need not remember many letters.</summary>
    private const long MostBytesOfLetters = 1 << 19;

    private readonly Dictionary<FontAsset, SKFont> _fonts = [];
    private readonly List<SKFont> _standIns = [];
    private readonly ConcurrentDictionary<int, SKTypeface> _systemFonts = [];
    private readonly SKFont _first;

    public FontBook(params IReadOnlyList<FontSource> sources)
    {
        SKGraphics.SetFontCacheLimit(MostBytesOfLetters);
        foreach (var source in sources)
        {
            using var stream = source.Open();
            var typeface = SKTypeface.FromStream(stream)
                ?? throw new InvalidDataException($"The font '{source.Font?.Name ?? "stand-in"}' can't be read.");
            if (source.Font is { } font) _fonts[font] = new(typeface);
            else _standIns.Add(new(typeface));
        }

        _first = _fonts.Values.FirstOrDefault() ?? new(SKTypeface.Default);
    }

    public float Measure(ReadOnlySpan<char> text, FontAsset font, bool isBold = false)
    {
        var width = 0f;
        foreach (var part in new ScriptParts(this, text, font))
        {
            using var skiaFont = Font(part.Typeface, MeasuredSize, isBold);
            width += Measure(text[part.Range], part, skiaFont);
        }

        return width / MeasuredSize;
    }

    /// <summary>Draws one line from the left end of its base line.</summary>
    internal void Draw(SKCanvas canvas, in TextPiece piece, SKPaint paint)
    {
        var format = piece.Format;
        var x = piece.Place.X;
        foreach (var part in new ScriptParts(this, piece.Text, format.Font))
        {
            using var font = Font(part.Typeface, format.Size, format.IsBold, format.IsItalic);
            var text = piece.Text[part.Range];
            if (part.NeedsShaping)
            {
                using var shaper = new SKShaper(part.Typeface);
                canvas.DrawShapedText(shaper, text, x, piece.Place.Y, SKTextAlign.Left, font, paint);
            }
            else canvas.DrawText(text, x, piece.Place.Y, SKTextAlign.Left, font, paint);

            x += Measure(text, part, font);
        }
    }

    private static float Measure(ReadOnlySpan<char> text, in ScriptPart part, SKFont font)
    {
        if (!part.NeedsShaping) return font.MeasureText(text);
        using var shaper = new SKShaper(part.Typeface);
        return shaper.Shape(text.ToString(), font).Width;
    }

    private static SKFont Font(SKTypeface typeface, float size, bool isBold, bool isItalic = false) => new(typeface, size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Embolden = isBold,
        SkewX = isItalic ? -0.2f : 0,
    };

    private SKTypeface Find(Rune letter, FontAsset font)
    {
        var wanted = _fonts.GetValueOrDefault(font, _first);
        if (wanted.ContainsGlyph(letter.Value) || Rune.IsWhiteSpace(letter)) return wanted.Typeface;
        foreach (var standIn in _standIns)
            if (standIn.ContainsGlyph(letter.Value))
                return standIn.Typeface;
        return _systemFonts.GetOrAdd(
            letter.Value, static (code, otherwise) => SKFontManager.Default.MatchCharacter(code) ?? otherwise, wanted.Typeface);
    }

    private readonly record struct ScriptPart(Range Range, SKTypeface Typeface, bool NeedsShaping);

    /// <summary>Cuts a text where another font or another way of writing begins. Spaces go with what stands before them.</summary>
    private ref struct ScriptParts(FontBook fonts, ReadOnlySpan<char> text, FontAsset font)
    {
        private readonly ReadOnlySpan<char> _text = text;
        private int _start;

        public ScriptPart Current { get; private set; }

        public readonly ScriptParts GetEnumerator() => this;

        public bool MoveNext()
        {
            if (_start >= _text.Length) return false;
            SKTypeface? typeface = null;
            var needsShaping = false;
            var end = _start;
            while (end < _text.Length)
            {
                Rune.DecodeFromUtf16(_text[end..], out var letter, out var length);
                if (!Rune.IsWhiteSpace(letter))
                {
                    var found = fonts.Find(letter, font);
                    var isShaped = letter.Value is >= 0x590 and < 0x1100;
                    if (typeface is not null && (typeface != found || needsShaping != isShaped)) break;
                    (typeface, needsShaping) = (found, isShaped);
                }

                end += length;
            }

            Current = new(_start..end, typeface ?? fonts.Find(new(' '), font), needsShaping);
            _start = end;
            return true;
        }
    }
}
