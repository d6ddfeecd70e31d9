using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Adds shapes to a body: hair, hats, armour, weapons.</summary>
public delegate void Gear(FigureBuilder figure);

/// <summary>Everything that makes one figure, as plain data. Meshes and textures are made from it by the <see cref="Wardrobe"/>.</summary>
/// <param name="Costume">Without one there is no body, only gear: a weapon that lies somewhere.</param>
public sealed record FigureSpec(string Name, Costume? Costume)
{
    public BodyProportions Proportions { get; init; } = BodyProportions.Average;
    public FigureShape Shape { get; init; } = new();
    public FigureColors Palette { get; init; } = new();
    public IReadOnlyList<Gear> Gear { get; init; } = [];

    /// <summary>What the figure holds from the start. It may hold any other weapon later.</summary>
    public WeaponShape? Weapon { get; init; }

    /// <summary>The way this figure stands ready.</summary>
    public Pose Stance { get; init; } = new();

    /// <summary>Pixels of the costume's texture both ways. Figures that are seen from near need more.</summary>
    public int TextureSize { get; init; } = 512;

    /// <summary>All that its costume's painting depends on.</summary>
    internal string Look => $"{Costume?.GetType()} {TextureSize} {Proportions} {Shape} {Palette}";

    public override string ToString() => Name;
}
