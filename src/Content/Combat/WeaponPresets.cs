using Arena.Game.Combat.Weapons;

namespace Arena.Content.Combat;

/// <summary>All weapons that units can carry. What a unit can do with one is written with its skills and added here.</summary>
public static class WeaponPresets
{
    /// <summary>Pool of the flash at a muzzle.</summary>
    public const string MuzzleFlash = "muzzle";

    /// <summary>Seconds from the first look through the sights to the shot.</summary>
    public const float AimTime = 1.2f;

    public static readonly WeaponPreset Pistol = Gun("pistol", WeaponEquipType.Right, WeaponTemplates.Pistol());
    public static readonly WeaponPreset Rifle = Gun("rifle", WeaponEquipType.TwoHanded, WeaponTemplates.Rifle());
    public static readonly WeaponPreset Baton = Club("baton", WeaponTemplates.Baton());
    public static readonly WeaponPreset Bat = Club("bat", WeaponTemplates.Bat());

    /// <summary>For throwing skills, which hold it only until it flies.</summary>
    public static readonly Template GrenadeInHand = WeaponTemplates.Held(Weapons.Grenade);

    public static readonly Template BottleInHand = WeaponTemplates.Held(Weapons.Bottle);

    public static IReadOnlyList<WeaponPreset> All => [Pistol, Rifle, Baton, Bat];

    private static WeaponPreset Gun(string name, WeaponEquipType hands, Template template) => new()
    {
        AssetName = name,
        EquipType = hands,
        WeaponType = WeaponType.Range,
        WeaponRightHand = template,
        WeaponTwoHanded = template,
        LaserMaxDistance = 14,
        MuzzleFlashName = MuzzleFlash,
        ShootSound = Sfx.GunShot,
    };

    private static WeaponPreset Club(string name, Template template) => new()
    {
        AssetName = name,
        EquipType = WeaponEquipType.Right,
        WeaponType = WeaponType.Melee,
        WeaponRightHand = template,
    };
}
