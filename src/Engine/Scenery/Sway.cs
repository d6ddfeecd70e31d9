namespace Arena.Engine.Scenery;

/// <summary>How a part moves in the wind: each point by a share of its distance from the height where it is held.</summary>
public readonly record struct Sway(float HeldAt, float PerMetre, float Everywhere, float Phase)
{
    internal Vector2 At(float height) => new(Everywhere + PerMetre * MathF.Abs(HeldAt - height), Phase);
}
