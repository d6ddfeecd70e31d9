namespace Arena.Game.Units;

/// <summary>What units are built from. Both carry a unit on their root.</summary>
public sealed class UnitTemplatesSettings
{
    public required Template EnemyTemplate { get; set; }
    public required Template PlayerTemplate { get; set; }
}
