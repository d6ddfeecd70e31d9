using Spot = Arena.Engine.Scenery.Spot;

namespace Arena.Content.Combat;

/// <summary>Weapons as things: forward along the barrel or past the fist, up on the thumb's side, the grip at the origin.</summary>
internal static class WeaponTemplates
{
    private const float DetectRadius = 1.3f;

    private static readonly Paint Steel = 0x8FA3B8;
    private static readonly Paint Black = 0x2B2233;
    private static readonly Paint Wood = 0xC88B4A;

    public static Template Pistol() => Gun("pistol", Weapons.Pistol, new(0, 0.08f, 0.25f), new(0.06f, 0.16f, 0.3f), spot =>
    {
        spot.Box(0, -0.05f, 0, 0.045f, 0.12f, 0.06f, Black);
        spot.Box(0, 0.05f, 0.09f, 0.05f, 0.055f, 0.28f, Steel);
    });

    public static Template Rifle() => Gun("rifle", Weapons.Rifle, new(0, 0.085f, 0.63f), new(0.08f, 0.2f, 0.95f), spot =>
    {
        spot.Box(0, 0.03f, -0.22f, 0.05f, 0.1f, 0.26f, Wood);
        spot.Box(0, 0.03f, 0.10f, 0.06f, 0.09f, 0.40f, Black);
        spot.Box(0, 0.06f, 0.46f, 0.035f, 0.035f, 0.34f, Steel);
    });

    public static Template Baton() =>
        Club("baton", Weapons.Baton, new(0.06f, 0.65f, 0.06f), spot => Stick(spot, -0.08f, 0.56f, 0.045f, Steel));

    public static Template Bat() => Club("bat", Weapons.Bat, new(0.1f, 0.85f, 0.1f), spot =>
    {
        Stick(spot, -0.10f, 0.25f, 0.045f, Wood);
        Stick(spot, 0.25f, 0.74f, 0.09f, Wood);
    });

    /// <summary>A hero's own gun. It has no laser, and no look for the floor. His moves aim it.</summary>
    public static Template Gadget(WeaponShape shape, float length) => new(shape.Name, root =>
    {
        AddBody(root, shape, new(0.1f, 0.1f, length), new(0, 0, length / 2), look: null);
        root.Add(new GunWeapon { MuzzleFlashPosition = AddMuzzle(root, new(0, 0.08f, length)).Transform, EnableLookAt = false });
    });

    private static Template Gun(string name, WeaponShape shape, Vector3 muzzle, Vector3 size, Action<Spot> look) => new(name, root =>
    {
        AddBody(root, shape, size, new(0, 0.05f, size.Z / 2 - 0.05f), look);
        var barrel = AddMuzzle(root, muzzle);
        AddGleam(root.Add(new GunWeapon { MuzzleFlashPosition = barrel.Transform, Laser = AddLaser(barrel) }));
    });

    private static Template Club(string name, WeaponShape shape, Vector3 size, Action<Spot> look) => new(name, root =>
    {
        AddBody(root, shape, size, new(0, size.Y / 2 - 0.1f, 0), look);
        AddGleam(root.Add<MeleeWeapon>());
    });

    private static void AddBody(SceneObject root, WeaponShape shape, Vector3 size, Vector3 middle, Action<Spot>? look)
    {
        PutIntoFist(root.Transform);
        var loose = look is null ? null : root.Add(new PropRenderer(look));
        root.Add(new WeaponLook { Held = shape, Loose = loose });
        root.Add(new Rigidbody { Mass = 2 });
        root.Add(new BoxCollider { Size = size, Center = middle });
        root.Add(new SphereCollider { Radius = DetectRadius, IsTrigger = true });
    }

    /// <summary>Hand bones are turned like the world in the pose in which figures are modelled.</summary>
    private static void PutIntoFist(Transform weapon)
    {
        var forward = Skeleton.RightArmDirection;
        weapon.LocalPosition = forward * 0.062f;
        weapon.LocalRotation = Rotations.Look(forward, new(forward.Y, -forward.X, 0));
    }

    private static SceneObject AddMuzzle(SceneObject gun, Vector3 position)
    {
        var muzzle = new SceneObject(gun, "muzzle");
        muzzle.Transform.LocalPosition = position;
        return muzzle;
    }

    private static void AddGleam(WeaponController weapon)
    {
        var effect = weapon.Object.Add(new EffectPlayer { Recipe = GadgetEffects.Gleam, Lasts = float.MaxValue, IsEnabled = false });
        weapon.Object.Add(new PickUpGleam { Weapon = weapon, Effect = effect });
    }

    private static WeaponLaser AddLaser(SceneObject muzzle)
    {
        var line = new LineDrawer { Look = ShotEffects.Laser, StartWidth = 0.02f, EndWidth = 0.02f };
        var end = new SceneObject(muzzle, "aim");
        end.Add(new AimMark { Line = line, ChargeTime = WeaponPresets.AimTime });
        var laser = new WeaponLaser { Laser = line, LaserEndPointObject = end.Transform };
        muzzle.Add(line);
        muzzle.Add(laser);
        return laser;
    }

    private static void Stick(Spot spot, float from, float to, float thickness, Paint paint) =>
        spot.Beam(new(0, from, 0), new(0, to, 0), thickness, paint);
}
