namespace Arena.Engine.Interface;

/// <summary>How much of an image is shown, and from where it grows.</summary>
public enum FillKind
{
    /// <summary>Always all of it.</summary>
    Whole,
    FromLeft,
    FromRight,
    FromBelow,

    /// <summary>Clockwise from the top, like a clock.</summary>
    Around,

    /// <summary>The part that <see cref="Around"/> leaves out: a clock that runs empty.</summary>
    AroundRest,
}

/// <summary>Shows a sprite. Without one it shows nothing.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    public FillKind Fill { get; set; }

    /// <summary>Kept as it is written, shown between 0 and 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Lean of the edge at which a bar ends: way to the right for each unit upwards.</summary>
    public float FillSlant { get; set; }

    public float ShownAmount => Fill == FillKind.Whole ? 1 : Math.Clamp(FillAmount, 0, 1);

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is null) return;
        Rectangle.Width = Sprite.Size.X;
        Rectangle.Height = Sprite.Size.Y;
    }
}
