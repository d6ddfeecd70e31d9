using Arena.Engine.Interface.Layout;
using Arena.Engine.Interface.Text;

namespace Arena.Engine.Interface;

/// <summary>Shows a text, with tags if it has any.</summary>
public sealed class Label : Graphic, IPreferredSize
{
    private TextRequest _request = new("", new(FontAsset.Standard, 30), Alignment: 0.5f);
    private TextStyle _style = TextStyle.Plain;
    private TextLayout? _layout;
    private TextLayout? _inOneLine;
    private Vector2 _laidOutFor;

    public string Text
    {
        get => _request.Text;
        set => Request(_request with { Text = value ?? "" });
    }

    public FontAsset Font
    {
        get => _request.Format.Font;
        set => Request(_request with { Format = _request.Format with { Font = value } });
    }

    public float FontSize
    {
        get => _request.Format.Size;
        set => Request(_request with { Format = _request.Format with { Size = value } });
    }

    /// <summary>Place of the text in its rectangle, one of <see cref="Align"/>.</summary>
    public Vector2 Alignment
    {
        get => new(_request.Alignment, VerticalAlignment);
        set
        {
            VerticalAlignment = value.Y;
            Request(_request with { Alignment = value.X });
        }
    }

    /// <summary>Keeps a running number from trembling.</summary>
    public bool HasEqualDigits
    {
        get => _request.HasEqualDigits;
        set => Request(_request with { HasEqualDigits = value });
    }

    public TextStyle Style
    {
        get => _style;
        set
        {
            _style = value;
            Forget();
        }
    }

    /// <summary>Shows the text in capitals. Not for texts with tags.</summary>
    public bool IsUpperCase { get; set; }

    /// <summary>Breaks lines at the width of the rectangle.</summary>
    public bool Wraps { get; set; }

    /// <summary>Writes smaller what would not fit into the rectangle: other languages are longer.</summary>
    public bool ShrinksToFit { get; set; }

    /// <summary>Width of the text in one line, or of its longest one.</summary>
    public float PreferredWidth => InOneLine.Size.X;

    /// <summary>Height of the text at the present width.</summary>
    public float PreferredHeight => Wraps ? Layout.Size.Y : InOneLine.Size.Y;

    /// <summary>The text as it is shown. A new one whenever something about it has changed.</summary>
    public TextLayout Layout
    {
        get
        {
            var size = Rectangle.Size;
            if (_layout is not null && (size == _laidOutFor || !Wraps && !ShrinksToFit)) return _layout;
            _laidOutFor = size;
            return _layout = LayOutWithin(size);
        }
    }

    private TextLayout InOneLine => _inOneLine ??= LayOut(FontSize, float.PositiveInfinity);
    private float VerticalAlignment { get; set; } = 0.5f;

    /// <summary>Upper left corner of the text, as seen from the pivot.</summary>
    public Vector2 TextCorner
    {
        get
        {
            var (area, size) = (Rectangle.Area, Layout.Size);
            return area.At(Alignment) + new Vector2(-size.X * Alignment.X, size.Y * (1 - Alignment.Y));
        }
    }

    /// <summary>Id of the link that is written at a place of the canvas.</summary>
    public string? LinkAt(Vector2 canvasPoint)
    {
        var way = Rectangle.FromCanvas(canvasPoint) - TextCorner;
        return Layout.LinkAt(new(way.X, -way.Y));
    }

    private void Request(in TextRequest request)
    {
        if (request == _request) return;
        _request = request;
        Forget();
    }

    private void Forget()
    {
        _layout = null;
        _inOneLine = null;
    }

    private TextLayout LayOutWithin(Vector2 room)
    {
        const int mostTries = 6;
        var size = FontSize;
        var width = Wraps ? room.X : float.PositiveInfinity;
        var layout = LayOut(size, width);
        for (var i = 0; i < mostTries && ShrinksToFit && IsTooLarge(layout.Size, room); i++)
        {
            // Fewer words to a line make a wrapped text higher as it shrinks, so it goes in small steps.
            size *= Wraps ? 0.92f : Math.Min(room.X / layout.Size.X, 0.98f);
            layout = LayOut(size, width);
        }

        return layout;
    }

    private bool IsTooLarge(Vector2 size, Vector2 room) => size.X > room.X + 0.5f || Wraps && size.Y > room.Y + 0.5f;

    private TextLayout LayOut(float size, float width)
    {
        // Thick outlines swallow the spaces between words.
        var text = _style.Ink > 0 ? _request.Text.Replace(" ", "  ") : _request.Text;
        if (IsUpperCase) text = text.ToUpperInvariant();
        return new(_request with { Text = text, Width = width, Format = _request.Format with { Size = size } },
            World.Interface.TextMeasurer);
    }
}
