using System.Text;
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A vertex and a fragment shader. Values that the shader does not use may be set all the same.</summary>
public sealed unsafe class ShaderProgram
{
    private const string Version = "#version 330\n";

    private readonly uint _id;
    private readonly Dictionary<string, int> _places = [];

    /// <param name="defines">Names that switch parts of a shared source on.</param>
    public ShaderProgram(string name, string vertexSource, string fragmentSource, params ReadOnlySpan<string> defines)
    {
        var head = new StringBuilder(Version);
        foreach (var define in defines) head.Append("#define ").Append(define).Append('\n');
        var shader = Raylib.LoadShaderFromMemory(head + vertexSource, head + fragmentSource);

        // A source that does not compile gives raylib's own default program instead of an error.
        if (shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The shader '{name}' does not compile; the driver's words stand above.");
        _id = shader.Id;
    }

    /// <summary>From the files name.vert and name.frag that lie beside a type.</summary>
    public static ShaderProgram Load(Type beside, string name, params ReadOnlySpan<string> defines) =>
        LoadPair(beside, name, name, defines);

    public static ShaderProgram LoadPair(Type beside, string vertex, string fragment, params ReadOnlySpan<string> defines) =>
        new(vertex, Read(beside, $"{vertex}.vert"), Read(beside, $"{fragment}.frag"), defines);

    /// <summary>What follows is drawn with this program and in this state.</summary>
    public void Use(DrawState state = default)
    {
        state.Apply();
        Rlgl.EnableShader(_id);
    }

    // Raylib's matrices are the transposed ones of System.Numerics.
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(PlaceOf(name), Matrix4x4.Transpose(value));

    public void Set(string name, float value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Float, 1);
    public void Set(string name, Vector2 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec2, 1);
    public void Set(string name, Vector3 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec3, 1);
    public void Set(string name, Vector4 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Rlgl.SetUniform(PlaceOf(name), first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    public void Set(string name, int slot, GpuTexture texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture.Id);
        Rlgl.SetUniform(PlaceOf(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    private static string Read(Type beside, string file)
    {
        using var stream = beside.Assembly.GetManifestResourceStream(beside, file)
            ?? throw new InvalidOperationException($"There is no shader {file} beside {beside.Name}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    private int PlaceOf(string name)
    {
        if (_places.TryGetValue(name, out var place)) return place;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) place = Rlgl.GetLocationUniform(_id, (sbyte*)text);
        return _places[name] = place;
    }
}
