namespace Arena.Game.Units;

/// <summary>The side that a unit fights on.</summary>
public enum UnitType
{
    Player,
    Enemy,
}
