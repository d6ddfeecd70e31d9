namespace Arena.Content.Moves;

/// <summary>Where a weapon in the right fist points, and where its upper side looks.</summary>
/// <param name="forearm">Direction of the forearm that holds it.</param>
/// <param name="isReady">Its owner stands or walks; else he is in the middle of a move.</param>
public delegate (Vector3 Forward, Vector3 Up) WeaponDirection(Vector3 forearm, bool isReady);

/// <summary>How something is held in the right fist.</summary>
public sealed record WeaponHold(WeaponDirection Direction)
{
    /// <summary>Barrel upwards: pointed at the viewer it would disappear.</summary>
    public static readonly WeaponHold Pistol = new((forearm, isReady) =>
        isReady ? (new(0.1f, 1, 0.1f), new(0, -0.1f, 1)) : Barrel(forearm))
    { IsGun = true };

    /// <summary>Across the chest.</summary>
    public static readonly WeaponHold Rifle = new((forearm, isReady) =>
        isReady ? (new(-0.78f, 0.62f, 0.16f), new(0.4f, 0.7f, 0.5f)) : Barrel(forearm))
    { IsGun = true, IsTwoHanded = true };

    /// <summary>Bat and baton.</summary>
    public static readonly WeaponHold Stick = new((forearm, isReady) => (
        forearm + new Vector3(0, 0, 0.4f),
        isReady ? new(0.12f, 1, -0.25f) : forearm * 0.5f + new Vector3(0, 0.8f, 0)));

    /// <summary>Bottle and grenade.</summary>
    public static readonly WeaponHold Throwable = new((forearm, isReady) => (
        forearm, isReady ? new(0.55f, 0.25f, -0.55f) : new(0, 1, 0.1f)));

    /// <summary>Looks straight ahead in moves that are about weapons.</summary>
    public bool IsGun { get; init; }

    /// <summary>Both hands stay on it while walking.</summary>
    public bool IsTwoHanded { get; init; }

    private static (Vector3, Vector3) Barrel(Vector3 forearm) => (forearm + new Vector3(0, 0, 0.8f), Vector3.UnitY);
}
