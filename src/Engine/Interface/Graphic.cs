namespace Arena.Engine.Interface;

/// <summary>Something of the interface that can be seen. It fills the rectangle of its object.</summary>
public abstract class Graphic : Component
{
    private Rectangle? _rectangle;

    public Color Color { get; set; } = Color.White;

    /// <summary>Effects with values of their own; usually none.</summary>
    public GraphicMaterial? Material { get; set; }

    public Rectangle Rectangle => _rectangle ??= Object.Require<Rectangle>();

    /// <summary>For whoever draws it: what it remembers from frame to frame.</summary>
    public object? DrawingMemory { get; set; }
}
