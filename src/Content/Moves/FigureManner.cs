namespace Arena.Content.Moves;

/// <summary>What one figure does in its own way.</summary>
public sealed record FigureManner
{
    public BodyProportions Proportions { get; init; } = BodyProportions.Average;

    /// <summary>The way it stands ready.</summary>
    public Pose Stance { get; init; } = Stances.Light;

    /// <summary>What it holds in its right fist.</summary>
    public WeaponHold? Weapon { get; init; }

    /// <summary>He is soon himself again after a hit, and back on his feet.</summary>
    public bool RecoversQuickly { get; init; }

    /// <summary>A shield on the left forearm stays between its owner and the enemy.</summary>
    public bool HasShield { get; init; }
}
