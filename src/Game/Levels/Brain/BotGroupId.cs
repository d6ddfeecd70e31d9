namespace Arena.Game.Levels.Brain;

/// <summary>Enemies that take turns with each other.</summary>
public readonly record struct BotGroupId(string? Value)
{
    public static explicit operator BotGroupId(string? text) => new(text);
    public static implicit operator string?(BotGroupId id) => id.Value;

    public override string ToString() => Value ?? "";
}
