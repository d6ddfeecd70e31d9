using Arena.Game.Combat.Weapons;

namespace Arena.Content.Combat;

/// <summary>All weapons that units can carry. What a unit can do with one is written with its skills and added here.</summary>
public sealed class WeaponPresets
{
    /// <summary>Pool of the flash at a muzzle.</summary>
    public const string MuzzleFlash = "muzzle";

    /// <summary>Seconds from the first look through the sights to the shot.</summary>
    public const float AimTime = 1.2f;

    public WeaponPreset Pistol { get; } = Gun("pistol", WeaponEquipType.Right, WeaponTemplates.Pistol());
    public WeaponPreset Rifle { get; } = Gun("rifle", WeaponEquipType.TwoHanded, WeaponTemplates.Rifle());
    public WeaponPreset Baton { get; } = Club("baton", WeaponTemplates.Baton());
    public WeaponPreset Bat { get; } = Club("bat", WeaponTemplates.Bat());

    /// <summary>For throwing skills, which hold it only until it flies.</summary>
    public Template GrenadeInHand { get; } = WeaponTemplates.Held(Weapons.Grenade);

    public Template BottleInHand { get; } = WeaponTemplates.Held(Weapons.Bottle);

    public IReadOnlyList<WeaponPreset> All => [Pistol, Rifle, Baton, Bat];

    private static WeaponPreset Gun(string name, WeaponEquipType hands, Template template) => new()
    {
        AssetName = name,
        EquipType = hands,
        WeaponType = WeaponType.Range,
        WeaponRightHand = template,
        WeaponTwoHanded = template,
        LaserMaxDistance = 14,
        MuzzleFlashName = MuzzleFlash,
        ShootSound = "gun.shot",
    };

    private static WeaponPreset Club(string name, Template template) => new()
    {
        AssetName = name,
        EquipType = WeaponEquipType.Right,
        WeaponType = WeaponType.Melee,
        WeaponRightHand = template,
    };
}
