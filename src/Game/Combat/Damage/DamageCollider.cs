namespace Arena.Game.Combat.Damage;

/// <summary>The cube in which a hit finds its targets, for an attacker of size 1. A new one has no size and hits nobody.</summary>
/// <param name="Size">Length of an edge.</param>
/// <param name="Height">Of the middle, above the attacker's feet.</param>
/// <param name="ForwardOffset">Of the middle, ahead of the attacker.</param>
public sealed record DamageCollider(float Size = 0, float Height = 0, float ForwardOffset = 0)
{
    public Vector3 GetPosition(Vector3 anchor, float scale, Vector3 direction) =>
        anchor + Vector3.UnitY * (Height * scale) + direction * (ForwardOffset * scale);

    public Vector3 GetSize(float scale) => new(Size * scale);
}
