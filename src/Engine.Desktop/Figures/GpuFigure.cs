/*
 * Pairs a figure's model with its uploaded costume, which is what Dispose releases. The meshes
 * come from the model, and PosedFigures bends them.
 */
using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>A figure whose costume is on the graphics card.</summary>
internal sealed class GpuFigure(FigureModel model, PackedTexture costume) : IDisposable
{
    private readonly Dictionary<WeaponShape, FigureMesh> _otherWeapons = new(ReferenceEqualityComparer.Instance);

    public GpuTexture Costume { get; } = new(costume);

    public bool Owns(WeaponShape? weapon) => weapon == model.Spec.Weapon;

    public FigureMesh Mesh(FigureDetail detail) => model.Mesh(detail)!;

    /// <summary>Another weapon in its fist.</summary>
    public FigureMesh Held(WeaponShape weapon)
    {
        // Made when first asked for and then kept, by reference, for as long as this object lives.
        if (!_otherWeapons.TryGetValue(weapon, out var mesh)) _otherWeapons[weapon] = mesh = model.Held(weapon);
        return mesh;
    }

    public void Dispose() => Costume.Dispose();
}
