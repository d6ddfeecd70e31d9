using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Gun and bottle, in the right hand.</summary>
internal static class WeaponMoves
{
    public const string Name = "weapon";

    public static MoveFamily Family => new(Name, Guard)
    {
        [Move.ReadyWeapon] = Ready,
        [Move.LowerWeapon] = Lower,
        [Move.GunAim] = TakeAim,
        [Move.GunShoot] = Shoot,
        [Move.GunReload] = Reload,
        [Move.GunDrop] = Drop,
        [Move.PickUp] = PickUp,
        [Move.ThrowBottle] = ThrowBottle,
    };

    private static Pose Guard => Stances.Light;

    private static Pose Aim => Guard.Hips(0, 0.9, 0).Lean(4, 14).Bend(6, -16).Look(6, 0, -4)
        .RightHand(-0.26, 0.06, 0.92).RightElbow(0.6, -1, 0).RightWrist(-16, 0).LeftHand(0.46, -0.02, 0.74)
        .LeftElbow(-0.5, -1, 0)
        .LeftFoot(-0.2, 0, 0.26, 0, 4).RightFoot(0.22, 0, -0.28, 0, 44);

    /// <summary>Weighs what it just took.</summary>
    private static void Ready(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.14, Out, Guard.Look(10, 8).RightHand(0.1, 0.06, 0.6))
            .Key(0.3, InOut, Guard.Look(6, 4).RightHand(0.04, -0.16, 0.54))
            .Key(0.46, InOut, Guard);
    }

    private static void Lower(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.16, Out, Guard.RightHand(0.3, -0.5, 0.4))
            .Key(0.4, InOut, Guard);
    }

    private static void TakeAim(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.12, InOut, Guard.Hips(0.02, 0.87, -0.04).Bend(14, 4)
                .RightHand(-0.1, -0.3, 0.5).LeftHand(0.3, -0.3, 0.46))
            .Key(0.24, Out, Aim)
            .Key(0.36, InOut, Aim.Hips(0, 0.89, 0.01))
            .Hold();
    }

    private static void Shoot(ClipBuilder clip)
    {
        var kick = Aim.Hips(0.01, 0.9, -0.05).Lean(0, 16).Bend(-2, -12).Look(2, 0, -4)
            .RightHand(-0.25, 0.16, 0.9).LeftHand(0.45, 0.06, 0.73);

        clip.From(Aim)
            .Key(0.05, Linear, Aim)
            .Key(0.11, Out, kick)
            .Key(0.2, InOut, Aim.Hips(0, 0.89, 0.01).RightHand(-0.26, 0.02, 0.92).LeftHand(0.46, -0.06, 0.74))
            .Key(0.3, InOut, Aim)
            .On(0.02, SHOOT).Strike();
    }

    private static void Reload(ClipBuilder clip)
    {
        var hold = Aim.Hips(0, 0.89, 0).Bend(14, -6).Look(26, -4).RightHand(-0.22, -0.18, 0.52).RightElbow(1, -0.5, 0);

        clip.From(Aim)
            .Key(0.16, InOut, hold.LeftHand(0.4, -0.16, 0.5))
            .Key(0.34, InOut, hold.Bend(16, -12).LeftHand(-0.08, -0.86, 0).LeftElbow(-0.6, 0, -1))
            .Key(0.44, Linear, hold.Bend(16, -12).LeftHand(-0.06, -0.88, 0.02).LeftElbow(-0.6, 0, -1))
            .Key(0.62, InOut, hold.LeftHand(0.44, -0.52, 0.46).LeftElbow(-1, -0.3, 0))
            .Key(0.68, In, hold.LeftHand(0.46, -0.28, 0.5).RightHand(-0.22, -0.1, 0.52))
            .Key(0.8, Out, hold.LeftHand(0.46, -0.3, 0.48))
            .Key(1.02, InOut, Aim);
    }

    private static void Drop(ClipBuilder clip)
    {
        clip.From(Aim)
            .Key(0.16, InOut, Guard.Hips(0.04, 0.88, -0.02).Lean(4, 30).Bend(8, 14).Look(6, 10)
                .RightHand(-0.14, 0.1, 0.3))
            .Key(0.28, In, Guard.Hips(0.04, 0.88, -0.02).Lean(4, 30).Bend(6, 34).Look(8, 40)
                .RightHand(0.92, -0.14, 0.14).RightElbow(0.2, -1, -0.2))
            .Key(0.38, Out, Guard.Hips(0.05, 0.87, -0.02).Lean(4, 34).Bend(8, 40).Look(8, 40)
                .RightHand(0.9, -0.3, -0.06).RightElbow(0.2, -1, -0.2))
            .Key(0.66, InOut, Guard)
            .On(0.28, THROW);
    }

    private static void PickUp(ClipBuilder clip)
    {
        var stoop = Guard.Hips(0.02, 0.5, 0.06).Lean(44, 14).Bend(34, -10).Look(50, 0)
            .RightHand(-0.02, -0.78, 0.46).RightElbow(1, 0, -0.2).RightWrist(50, 0).LeftHand(-0.2, -0.2, 0.2)
            .LeftElbow(-1, 0, -0.4)
            .LeftFoot(-0.22, 0, 0.34, 0, 0).RightFoot(0.24, 0, -0.3, 46, 34);

        clip.From(Guard)
            .Key(0.3, InOut, stoop)
            .Key(0.4, Linear, stoop.Hips(0.02, 0.49, 0.06))
            .Key(0.62, InOut, Guard.Hips(0.02, 0.84, 0).Bend(20, 4).RightHand(0, -0.3, 0.54))
            .Key(0.82, InOut, Guard)
            .On(0.36, PICKUP);
    }

    private static void ThrowBottle(ClipBuilder clip)
    {
        var wind = Guard.Hips(0.1, 0.82, -0.16).Lean(-6, 60).Bend(-10, 34, -8).Look(0, 6)
            .RightHand(0.5, 0.5, -0.42).RightElbow(0.9, -0.2, -0.6).LeftHand(0, 0.2, 0.9).LeftElbow(-0.5, -1, 0)
            .LeftFoot(-0.18, 0.1, 0.3, -20, 10);
        var fling = Guard.Hips(-0.04, 0.82, 0.24).Lean(14, -10, 4).Bend(18, -26, 4).Look(8, -4)
            .RightHand(-0.04, 0.46, 0.84).RightElbow(1, 0.2, 0).LeftHand(-0.4, -0.3, 0).LeftElbow(-0.6, 0, -1)
            .LeftFoot(-0.2, 0, 0.52, 0, 2).RightFoot(0.24, 0, -0.24, 46, 14);

        clip.From(Guard)
            .Key(0.24, InOut, wind)
            .Key(0.36, In, fling)
            .Key(0.46, Out, fling.Hips(-0.05, 0.78, 0.3).Lean(24, -26, 6).Bend(30, -40, 6).RightHand(-0.5, -0.56, 0.5))
            .Key(0.56, Linear, fling.Hips(-0.05, 0.78, 0.3).Lean(24, -26, 6).Bend(28, -38, 6)
                .RightHand(-0.5, -0.58, 0.48))
            .Key(0.84, InOut, Guard)
            .On(0.36, THROW).Strike();
    }
}
