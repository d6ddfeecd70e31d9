using System.Runtime.InteropServices;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Engine.Desktop.Interface;

/// <summary>A corner of what is drawn: pixels from the upper left, place on the texture, colour multiplied by its alpha.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct InterfaceVertex(Vector2 Place, Vector2 Texture, uint Color);

/// <summary>What neighbouring quads must share to be drawn in one go.</summary>
/// <param name="Part">The part of the texture that the material's effects measure themselves by.</param>
/// <param name="IsExact">Texels fall on pixels one by one.</param>
/// <param name="IsSilhouette">Only the alpha of the texture counts: for shadows.</param>
internal readonly record struct DrawingState(
    uint Texture, Area? Clip, GraphicMaterial? Material = null, Vector4 Part = default, bool IsExact = false, bool IsSilhouette = false);

/// <summary>Collects the quads of a frame and draws them in as few calls as their order allows.</summary>
internal sealed class InterfaceBatch : IDisposable
{
    private const int MostQuads = 2048;

    private static readonly DrawState Flat = new(Culling.None, Depth.Ignored, Blending.Premultiplied);

    private readonly InterfaceVertex[] _vertices = new InterfaceVertex[MostQuads * 4];
    private readonly List<(DrawingState State, int Start)> _runs = [];
    private readonly GpuStream<InterfaceVertex> _stream = new(
        MostQuads * 4, IndicesOfQuads(), new(2), new(2), new(4, IsBytes: true));
    private readonly ShaderProgram _plain = new("interface", InterfaceShaders.Vertex, InterfaceShaders.Fragment);
    private readonly ShaderProgram _effects = new("interface effects", InterfaceShaders.Vertex, InterfaceShaders.Fragment, "EFFECTS");
    private Vector2 _pictureSize;
    private int _quads;

    public void Begin(Vector2 pictureSize)
    {
        _pictureSize = pictureSize;
        _quads = 0;
        _runs.Clear();
    }

    /// <summary>The four corners of one quad, in their order around it.</summary>
    public Span<InterfaceVertex> Add(in DrawingState state)
    {
        if (_quads == MostQuads) End();
        if (_runs.Count == 0 || _runs[^1].State != state) _runs.Add((state, _quads));
        return _vertices.AsSpan(_quads++ * 4, 4);
    }

    public static uint Pack(Color color, float alpha)
    {
        var a = Math.Clamp(color.A * alpha, 0, 1);
        return Byte(color.R * a) | Byte(color.G * a) << 8 | Byte(color.B * a) << 16 | Byte(a) << 24;
    }

    /// <summary>Draws everything that was added.</summary>
    public void End()
    {
        if (_quads == 0) return;

        _stream.Load(_vertices.AsSpan(0, _quads * 4));
        Rlgl.ActiveTextureSlot(0);
        for (var i = 0; i < _runs.Count; i++)
        {
            var (state, start) = _runs[i];
            var end = i + 1 < _runs.Count ? _runs[i + 1].Start : _quads;
            Use(state);
            _stream.Draw(start * 6, (end - start) * 6);
        }

        Rlgl.DisableScissorTest();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        DrawState.TwoDimensions.Apply();
        _quads = 0;
        _runs.Clear();
    }

    public void Dispose() => _stream.Dispose();

    private static ushort[] IndicesOfQuads()
    {
        var indices = new ushort[MostQuads * 6];
        for (var quad = 0; quad < MostQuads; quad++)
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + (i < 3 ? i : (i - 1) % 4));
        return indices;
    }

    private void Use(in DrawingState state)
    {
        // Without a graphics card, one texel costs much less than a blend of four.
        var filter = state.IsExact ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR;
        Rlgl.TextureParameters(state.Texture, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.TextureParameters(state.Texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.EnableTexture(state.Texture);
        var hasEffects = state.Material is not null || state.IsSilhouette;
        var program = hasEffects ? _effects : _plain;
        program.Use(Flat);
        program.Set("pictureSize", _pictureSize);
        if (hasEffects) SetEffects(state);
        if (state.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor((int)clip.Min.X, (int)clip.Min.Y, (int)clip.Width, (int)clip.Height);
        }
        else Rlgl.DisableScissorTest();
    }

    private void SetEffects(in DrawingState state)
    {
        var material = state.Material;
        _effects.Set("silhouette", state.IsSilhouette ? 1f : 0);
        _effects.Set("grayscale", material?.GetFloat(GraphicMaterial.Grayscale) ?? 0);
        _effects.Set("progress", material?.GetFloat(GraphicMaterial.Progress, otherwise: 1) ?? 1);
        _effects.Set("shineTime", material?.GetFloat(GraphicMaterial.ShineTime, otherwise: -1) ?? -1);
        _effects.Set("part", state.Part == default ? new(0, 0, 1, 1) : state.Part);
    }

    private static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
