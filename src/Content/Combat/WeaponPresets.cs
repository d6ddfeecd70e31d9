namespace Arena.Content.Combat;

/// <summary>All weapons that units can carry.</summary>
public static class WeaponPresets
{
    /// <summary>Pools of the flashes at a muzzle.</summary>
    public const string MuzzleFlash = "muzzle", BigMuzzleFlash = "bigMuzzle";

    /// <summary>Seconds from the first look through the sights to the shot.</summary>
    public const float AimTime = 1.2f;

    public static readonly WeaponPreset
        Pistol = Giving(WeaponSkills.Pistol(), Gun(WeaponEquipType.Right, WeaponTemplates.Pistol())),
        Rifle = Giving(WeaponSkills.Rifle(), Gun(WeaponEquipType.TwoHanded, WeaponTemplates.Rifle())),
        Baton = Giving(WeaponSkills.Baton(), Club(WeaponTemplates.Baton())),
        Bat = Giving(WeaponSkills.Bat(), Club(WeaponTemplates.Bat()));

    // Heroes' own guns. They never lie on the floor.
    public static readonly WeaponPreset
        Blunderbuss = Gun(WeaponEquipType.Right, WeaponTemplates.Gadget(Weapons.Blunderbuss, 0.72f), Sfx.GunBoom, BigMuzzleFlash),
        FlareGun = Gun(WeaponEquipType.Right, WeaponTemplates.Gadget(Weapons.FlareGun, 0.28f), Sfx.MissileLaunch),
        FistRockets = Gun(WeaponEquipType.Right, WeaponTemplates.Gadget(Weapons.FistRockets, 0.12f), Sfx.MissileLaunch);

    /// <summary>Enemies lose these, and heroes pick them up.</summary>
    public static IReadOnlyList<WeaponPreset> Droppable => [Pistol, Rifle, Baton, Bat];

    public static IReadOnlyList<WeaponPreset> All => [.. Droppable, Blunderbuss, FlareGun, FistRockets];

    private static WeaponPreset Gun(WeaponEquipType hands, Template template, string sound = Sfx.GunShot, string flash = MuzzleFlash) =>
        new()
        {
            AssetName = template.Name,
            EquipType = hands,
            WeaponType = WeaponType.Range,
            WeaponRightHand = template,
            WeaponTwoHanded = template,
            LaserMaxDistance = 14,
            MuzzleFlashName = flash,
            ShootSound = sound,
        };

    private static WeaponPreset Club(Template template) => new()
    {
        AssetName = template.Name,
        EquipType = WeaponEquipType.Right,
        WeaponType = WeaponType.Melee,
        WeaponRightHand = template,
    };

    private static WeaponPreset Giving(ActiveSkillModel skill, WeaponPreset weapon)
    {
        weapon.UseWeaponSettings = true;
        weapon.SettingsForUnit = new() { IdleSpecial = MoveTable.Find(Move.LightSpecialIdle).Index, ActiveSkillContainers = [new(skill)] };
        return weapon;
    }
}
