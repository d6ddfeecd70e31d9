using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>A figure on the graphics card: all its levels of detail and its costume.</summary>
internal sealed class GpuFigure : IDisposable
{
    private readonly FigureModel _model;
    private readonly GpuMesh<FigureVertex>[] _meshes;
    private readonly Dictionary<WeaponShape, GpuMesh<FigureVertex>> _otherWeapons = new(ReferenceEqualityComparer.Instance);

    public GpuFigure(FigureModel model, PackedTexture costume)
    {
        _model = model;
        Costume = new(costume);
        _meshes = Array.ConvertAll(Enum.GetValues<FigureDetail>(), detail => Upload(model.Mesh(detail)!));
    }

    public GpuTexture Costume { get; }

    public void Draw(FigureDetail detail, WeaponShape? weapon)
    {
        var mesh = _model.Mesh(detail)!;
        var body = _meshes[(int)detail];
        if (weapon == _model.Spec.Weapon)
        {
            body.Draw();
            return;
        }

        body.Draw(0, mesh.BodyIndexCount);
        if (weapon is not null) HeldOf(weapon).Draw();
    }

    public void Dispose()
    {
        Costume.Dispose();
        foreach (var mesh in _meshes.Concat(_otherWeapons.Values)) mesh.Dispose();
    }

    private GpuMesh<FigureVertex> HeldOf(WeaponShape weapon)
    {
        if (!_otherWeapons.TryGetValue(weapon, out var mesh)) _otherWeapons[weapon] = mesh = Upload(_model.Held(weapon));
        return mesh;
    }

    internal static GpuMesh<FigureVertex> Upload(FigureMesh mesh) => new(
        mesh.Vertices, mesh.Indices, new(3), new(3), new(2), new(4, IsBytes: true), new(4, IsBytes: true, IsNormalized: true));
}
