using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>
/// How triangles go into the picture. Each draw brings its own with <see cref="ShaderProgram.Use"/>, so nothing has to be set back
/// afterwards. As it comes, it suits solid bodies.
/// </summary>
public readonly record struct DrawState(Culling Culling = Culling.Back, Depth Depth = Depth.Full, Blending Blending = Blending.None)
{
    // As the library numbers the sides of faces.
    private const int Front = 0, Back = 1;

    /// <summary>What the library's own 2D drawing expects to find.</summary>
    public static DrawState TwoDimensions { get; } = new(Depth: Depth.Ignored, Blending: Blending.Alpha);

    /// <summary>For what the library draws itself, and for clearing, which obeys the state as well. All others use a shader.</summary>
    public void Apply()
    {
        if (Culling == Culling.None) Rlgl.DisableBackfaceCulling();
        else
        {
            Rlgl.EnableBackfaceCulling();
            Rlgl.SetCullFace(Culling == Culling.Front ? Front : Back);
        }

        if (Depth == Depth.Ignored) Rlgl.DisableDepthTest();
        else Rlgl.EnableDepthTest();
        if (Depth == Depth.ReadOnly) Rlgl.DisableDepthMask();
        else Rlgl.EnableDepthMask();

        if (Blending == Blending.None)
        {
            Rlgl.DisableColorBlend();
            return;
        }

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(Blending == Blending.Alpha ? BlendMode.Alpha : BlendMode.AlphaPremultiply);
    }
}

/// <summary>The sides of faces that are left out.</summary>
public enum Culling
{
    Back,
    Front,
    None,
}

public enum Depth
{
    /// <summary>Hidden by what is nearer, and hides what is farther.</summary>
    Full,

    /// <summary>Hidden by what is nearer, but hides nothing.</summary>
    ReadOnly,

    Ignored,
}

public enum Blending
{
    None,
    Alpha,

    /// <summary>For colours that are multiplied by their alpha already.</summary>
    Premultiplied,
}
