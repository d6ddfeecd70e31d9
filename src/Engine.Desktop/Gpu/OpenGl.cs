using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>
/// What the window's library doesn't pass on. All of it is OpenGL 1.1, which every system's library exports by name. Pixels have four
/// bytes, and the texture is the one that is bound.
/// </summary>
internal static unsafe class OpenGl
{
    private const uint Texture2D = 0x0DE1, Rgba = 0x1908, UnsignedByte = 0x1401;
    private const uint ColorBuffer = 0x4000, DepthBuffer = 0x0100, StencilBuffer = 0x0400;
    private const int Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;

    private static readonly string[] SoftwareDrivers = ["llvmpipe", "softpipe", "Software", "Basic Render"];

    private static readonly nint Library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1");

    private static readonly nint GenTextures = NativeLibrary.GetExport(Library, "glGenTextures");
    private static readonly nint TexImage = NativeLibrary.GetExport(Library, "glTexImage2D");
    private static readonly nint TexSubImage = NativeLibrary.GetExport(Library, "glTexSubImage2D");

    private static readonly nint ClearBuffers = NativeLibrary.GetExport(Library, "glClear");
    private static readonly nint FlushCalls = NativeLibrary.GetExport(Library, "glFlush");
    private static readonly nint GetText = NativeLibrary.GetExport(Library, "glGetString");

    /// <summary>Newer than the rest, so it may be missing.</summary>
    private static readonly nint ReleaseShaderCompiler =
        NativeLibrary.TryGetExport(Library, "glReleaseShaderCompiler", out var address) ? address : 0;

    /// <summary>Whether the processor draws, in place of a graphics card. Ask when the window is open.</summary>
    public static bool IsSoftware
    {
        get
        {
            var driver = Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)GetText)(RendererName)) ?? "";
            return SoftwareDrivers.Any(driver.Contains);
        }
    }

    /// <summary>
    /// Colour, depth and stencil. Nobody uses the last, but it shares its memory with the depth, and a software renderer takes several
    /// times as long to spare it.
    /// </summary>
    public static void Clear() => ((delegate* unmanaged<uint, void>)ClearBuffers)(ColorBuffer | DepthBuffer | StencilBuffer);

    /// <summary>Lets the driver begin with what it was told so far, while the program prepares the rest.</summary>
    public static void Flush() => ((delegate* unmanaged<void>)FlushCalls)();

    /// <summary>Lets the driver forget what it needs only to read shaders. It gets that again for the next one.</summary>
    public static void ReleaseCompiler()
    {
        if (ReleaseShaderCompiler != 0) ((delegate* unmanaged<void>)ReleaseShaderCompiler)();
    }

    public static uint CreateTexture()
    {
        uint id;
        ((delegate* unmanaged<int, uint*, void>)GenTextures)(1, &id);
        return id;
    }

    public static void CreateLevel(int level, int width, int height) =>
        ((delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)TexImage)(
            Texture2D, level, Rgba8, width, height, 0, Rgba, UnsignedByte, null);

    public static void Write(int level, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* first = pixels)
            ((delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)TexSubImage)(
                Texture2D, level, x, y, width, height, Rgba, UnsignedByte, first);
    }
}
