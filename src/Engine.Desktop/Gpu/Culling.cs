namespace Arena.Engine.Desktop.Gpu;

/// <summary>Sides of a face that are left out, as the library numbers them.</summary>
public static class Culling
{
    public const int Front = 0;
    public const int Back = 1;
}
