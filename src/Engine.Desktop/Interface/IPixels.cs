namespace Arena.Engine.Desktop.Interface;

/// <summary>A painted picture on its way to a sheet.</summary>
internal interface IPixels
{
    int Width { get; }
    int Height { get; }

    /// <summary>The upper left corner of what was painted. Outlines and shadows lie beyond it.</summary>
    Vector2 Corner { get; }

    /// <summary>Four bytes a pixel, upper row first.</summary>
    Stream Open();
}
