using System.Runtime.InteropServices;

namespace Arena.Engine.Scenery;

/// <summary>A corner as the graphics card reads it, 28 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct SceneryVertex(Vector3 position, Vector3 normal, Vector4 color, Vector2 detail)
{
    public readonly Vector3 Position = position;

    /// <summary>Each part from -1 to 1 as a byte.</summary>
    public readonly uint Normal = Pack(new Vector4(normal, 0) * 0.5f + new Vector4(0.5f));

    public readonly uint Color = Pack(color);

    /// <summary>Place in the texture for houses; for everything else how far it sways, and in which phase.</summary>
    public readonly Vector2 Detail = detail;

    private static uint Pack(Vector4 value)
    {
        var bytes = Vector4.Clamp(value, Vector4.Zero, Vector4.One) * 255;
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
    }
}
