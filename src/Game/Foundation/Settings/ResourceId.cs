namespace Arena.Game.Foundation.Settings;

/// <summary>Under which id a resource has its icon, its effects and its place in statistics.</summary>
public readonly record struct ResourceId(string? Id)
{
    public static implicit operator string?(ResourceId id) => id.Id;

    public override string ToString() => Id ?? "";
}
