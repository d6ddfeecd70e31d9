namespace Arena.Game.Units.Stats;

/// <summary>The attack power that the hero carries from one battle, or one body, into the next.</summary>
public sealed class PlayerAttackPower
{
    public int Value { get; set; }
}
