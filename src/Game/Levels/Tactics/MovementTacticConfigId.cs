namespace Arena.Game.Levels.Tactics;

/// <summary>Names a configuration set that several kinds of enemies share.</summary>
public readonly record struct MovementTacticConfigId(string? Value)
{
    public static explicit operator MovementTacticConfigId(string? text) => new(text);
    public static implicit operator string?(MovementTacticConfigId id) => id.Value;
    public override string ToString() => Value ?? "";
}
