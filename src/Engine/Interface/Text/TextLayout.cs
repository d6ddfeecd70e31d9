/*
 * Breaks a formatted text into lines and gives each piece its place. The constructor does all the
 * work: Markup splits the text into spans, Add cuts these at line breaks and where the width runs
 * out, and Append puts the pieces one after another on the open line. EndLine then sets their
 * height, since the largest letter of a line is known only at its end. Align comes last, because
 * it needs the width of the widest line.
 */
namespace Arena.Engine.Interface.Text;

/// <summary>A part of a line.</summary>
/// <param name="Place">The left end of its base line, from the upper left corner of the text, y down.</param>
public readonly record struct TextPiece(string Text, TextFormat Format, Vector2 Place, float Width);

/// <summary>What decides how a text is laid out.</summary>
public readonly record struct TextRequest(
    string Text, TextFormat Format, float Width = float.PositiveInfinity, float Alignment = 0,
    float LineHeight = 1.3f, bool HasEqualDigits = false);

/// <summary>A text in lines, ready to be drawn.</summary>
public sealed class TextLayout
{
    /// <summary>Height of the capitals, so that they sit in the middle of the line.</summary>
    private const float CapitalHeight = 0.7f;

    private readonly ITextMeasurer _measurer;
    private readonly TextRequest _request;
    private readonly List<TextPiece> _pieces = [];
    /// <summary>
    /// Index of the first piece in the open line; the pieces before it have their final height.
    /// </summary>
    private int _lineStart;
    private float _lineWidth;
    private float _largest;

    public TextLayout(TextRequest request, ITextMeasurer measurer)
    {
        _request = request;
        _measurer = measurer;
        _largest = request.Format.Size;
        foreach (var span in Markup.Read(request.Text, request.Format)) Add(span);
        EndLine();
        Align();
    }

    public TextRequest Request => _request;
    public IReadOnlyList<TextPiece> Pieces => _pieces;
    public Vector2 Size { get; private set; }

    /// <summary>The link at a place, counted like the pieces' places.</summary>
    public string? LinkAt(Vector2 place)
    {
        foreach (var piece in _pieces)
        {
            // Y grows downwards: a piece of size 10 on a base line at 10 answers from 0 to 13.
            var isOnLine = place.Y <= piece.Place.Y + piece.Format.Size * 0.3f && place.Y >= piece.Place.Y - piece.Format.Size;
            if (isOnLine && place.X >= piece.Place.X && place.X <= piece.Place.X + piece.Width && piece.Format.Link is { } link)
                return link;
        }

        return null;
    }

    private void Add(TextSpan span)
    {
        var (text, format) = span;
        var start = 0;
        while (start < text.Length)
        {
            var stop = text.IndexOf('\n', start);
            var isBreak = stop >= 0;
            if (!isBreak) stop = text.Length;
            var end = Fitting(text, start, stop, format);
            if (end > start) Append(text[start..end], format);
            start = end;
            if (end < stop)
            {
                // If not even one word fitted behind earlier text, end equals start, and the same
                // word is tried again on the empty line.
                EndLine();
                while (start < stop && text[start] == ' ') start++;
            }
            else if (isBreak)
            {
                EndLine();
                start++;
            }
        }
    }

    /// <summary>How far the text goes on in this line. A word that is too long for any line stands alone and sticks out.</summary>
    private int Fitting(string text, int start, int stop, in TextFormat format)
    {
        if (float.IsPositiveInfinity(_request.Width)) return stop;
        var fitting = start;
        for (var end = NextBreak(text, start, stop); ; end = NextBreak(text, end, stop))
        {
            // Spaces at the end don't count. At 5.5 a letter and a width of 30, "aa bb cc" is
            // tried as "aa" (11), "aa bb" (27.5) and as a whole (44), so the line takes the first
            // six characters. On an empty line the first word is taken whatever its width, or Add
            // would never get on.
            if (_lineWidth + Measure(text.AsSpan(start, end - start).TrimEnd(), format) > _request.Width)
                return fitting == start && _lineWidth == 0 ? end : fitting;
            fitting = end;
            if (end == stop) return stop;
        }
    }

    private static int NextBreak(string text, int from, int stop)
    {
        var at = from;
        while (at < stop && text[at] == ' ') at++;
        for (; at < stop; at++)
        {
            if (text[at] == ' ')
            {
                while (at < stop && text[at] == ' ') at++;
                return at;
            }

            // Breaks before such a letter, but not at from itself, or the caller would stand
            // still.
            if (at > from && IsWrittenWithoutSpaces(text[at])) return at;
        }

        return stop;
    }

    private static bool IsWrittenWithoutSpaces(char letter) => letter is >= '\u3040' and < '\uA000' or >= '\uAC00' and < '\uD7A4';

    private void Append(string text, in TextFormat format)
    {
        _largest = Math.Max(_largest, format.Size);
        if (!_request.HasEqualDigits)
        {
            Place(text, format, Measure(text, format), 0);
            return;
        }

        var cell = Measure("0", format);
        foreach (var letter in text)
        {
            var width = Measure([letter], format);
            var isDigit = char.IsAsciiDigit(letter);
            // With a zero 6 wide, a 1 that is 4 wide moves in by 1 and still takes up 6, so
            // changing digits don't shift what follows.
            Place(letter.ToString(), format, isDigit ? cell : width, isDigit ? (cell - width) / 2 : 0);
        }
    }

    private void Place(string text, in TextFormat format, float width, float indent)
    {
        _pieces.Add(new(text, format, new(_lineWidth + indent, 0), width));
        _lineWidth += width;
    }

    private void EndLine()
    {
        var height = _largest * _request.LineHeight;
        // Centres the capitals: at size 10 and line height 1.3 the line is 13 high and the
        // capitals 7, so the first base line lies at 10, with 3 free above and below.
        var baseLine = Size.Y + (height + _largest * CapitalHeight) / 2;
        for (var i = _lineStart; i < _pieces.Count; i++) _pieces[i] = _pieces[i] with { Place = new(_pieces[i].Place.X, baseLine) };
        Size = new(Math.Max(Size.X, _lineWidth), Size.Y + height);
        _lineStart = _pieces.Count;
        _lineWidth = 0;
        _largest = _request.Format.Size;
    }

    /// <summary>Moves the lines within the widest one.</summary>
    private void Align()
    {
        if (_request.Alignment == 0) return;
        for (var first = 0; first < _pieces.Count;)
        {
            var last = first;
            while (last + 1 < _pieces.Count && _pieces[last + 1].Place.Y == _pieces[first].Place.Y) last++;
            // A line that ends at 60 under a widest one of 100 moves by 20 at an alignment of 0.5
            // and by 40 at 1.
            var way = (Size.X - _pieces[last].Place.X - _pieces[last].Width) * _request.Alignment;
            for (; first <= last; first++) _pieces[first] = _pieces[first] with { Place = _pieces[first].Place + new Vector2(way, 0) };
        }
    }

    private float Measure(ReadOnlySpan<char> text, in TextFormat format) =>
        _measurer.Measure(text, format.Font, format.IsBold) * format.Size;
}
