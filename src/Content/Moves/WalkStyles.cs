namespace Arena.Content.Moves;

/// <summary>The three ways to walk and run. Look at them with: dotnet run --project tools/Gallery -- moves steps.</summary>
public static class WalkStyles
{
    public static readonly WalkStyle Light = new(
        "light",
        Stances.Light,
        walk: new()
        {
            Cycle = 1.0f, Stand = 0.60f, Width = 0.085f,
            Lift = [0, 0.10f, 0.13f, 0.09f, 0.05f, 0],
            HeelUp = [48, 52, 34, 4, -16, -18],
        },
        run: new()
        {
            Cycle = 0.62f, Stand = 0.31f, Width = 0.065f,
            Lift = [0, 0.32f, 0.52f, 0.50f, 0.36f, 0],
            HeelUp = [60, 78, 92, 52, 4, -12],
        },
        guarded: new()
        {
            Cycle = 0.62f, Stand = 0.56f, Width = 0.20f,
            Lift = [0, 0.08f, 0.12f, 0.11f, 0.06f, 0],
            HeelUp = [22, 26, 16, 8, 6, 8],
        },
        walking:
        [
            LightWalk,
            LightWalk.Hips(0.02, 0.935, 0).Lean(4, -4, -2).Bend(4, 8)
                .LeftHand(-0.1, -0.8, 0.34).RightHand(0.18, -0.9, -0.16),
            LightWalk.Hips(0.025, 0.985, 0).Lean(3, 0, -2).Bend(3, 0)
                .LeftHand(-0.17, -0.92, 0.08).RightHand(0.16, -0.92, 0.08),
            LightWalk.Hips(0.01, 0.99, 0).Lean(3, 5, 0).Bend(3, -9)
                .LeftHand(-0.2, -0.9, -0.16).RightHand(0.1, -0.84, 0.3),
        ],
        running:
        [
            LightRun,
            LightRun.Hips(0.02, 0.86, 0).Lean(18, -6, -3).Bend(12, 16)
                .LeftHand(0.12, -0.12, 0.62).RightHand(0.2, -0.58, -0.32),
            LightRun.Hips(0.02, 0.92, 0).Lean(16, 2, -3).Bend(10, -4)
                .LeftHand(0, -0.52, 0.34).RightHand(0.06, -0.56, 0.22).LeftElbow(-0.4, -0.4, -1)
                .RightElbow(0.4, -0.4, -1),
            LightRun.Hips(0, 0.985, 0).Lean(14, 9, -1).Bend(10, -20)
                .LeftHand(-0.2, -0.54, -0.34).RightHand(-0.1, -0.12, 0.62).LeftElbow(-0.4, 0, -1)
                .RightElbow(0.5, -1, -0.4),
        ]);

    public static readonly WalkStyle Heavy = new(
        "heavy",
        Stances.Heavy,
        walk: new()
        {
            Cycle = 1.16f, Stand = 0.63f, Width = 0.17f,
            Lift = [0, 0.08f, 0.11f, 0.10f, 0.06f, 0],
            HeelUp = [36, 38, 22, 2, -12, -12],
        },
        run: new()
        {
            Cycle = 0.72f, Stand = 0.37f, Width = 0.14f,
            Lift = [0, 0.24f, 0.38f, 0.38f, 0.28f, 0],
            HeelUp = [50, 64, 70, 36, 2, -8],
        },
        guarded: new()
        {
            Cycle = 0.78f, Stand = 0.60f, Width = 0.32f,
            Lift = [0, 0.08f, 0.11f, 0.10f, 0.06f, 0],
            HeelUp = [14, 16, 8, 2, 0, 2],
        },
        walking:
        [
            HeavyWalk,
            HeavyWalk.Hips(0.05, 0.885, 0).Lean(8, -5, -4).Bend(16, 10, 2)
                .LeftHand(-0.26, -0.78, 0.3).RightHand(0.38, -0.84, -0.04),
            HeavyWalk.Hips(0.07, 0.94, 0).Lean(6, 0, -5).Bend(13, 0, 4)
                .LeftHand(-0.34, -0.84, 0.1).RightHand(0.36, -0.84, 0.14),
            HeavyWalk.Hips(0.03, 0.95, 0).Lean(6, 6, -2).Bend(12, -11, 2)
                .LeftHand(-0.4, -0.82, -0.06).RightHand(0.26, -0.78, 0.34),
        ],
        running:
        [
            HeavyRun,
            HeavyRun.Hips(0.04, 0.81, 0).Lean(20, -6, -4).Bend(24, 14, 2)
                .LeftHand(-0.12, -0.42, 0.6).RightHand(0.46, -0.6, -0.18),
            HeavyRun.Hips(0.05, 0.87, 0).Lean(18, 2, -4).Bend(20, -4, 3)
                .LeftHand(-0.3, -0.6, 0.34).RightHand(0.34, -0.62, 0.26),
            HeavyRun.Hips(0.01, 0.94, 0).Lean(16, 9, -1).Bend(18, -18, 0)
                .LeftHand(-0.46, -0.56, -0.22).RightHand(0.14, -0.38, 0.6),
        ]);

    public static readonly WalkStyle Acrobat = new(
        "acrobat",
        Stances.Acrobat,
        walk: new()
        {
            Cycle = 0.94f, Stand = 0.58f, Width = 0.04f,
            Lift = [0, 0.14f, 0.20f, 0.16f, 0.08f, 0],
            HeelUp = [48, 54, 44, 26, 18, 16],
        },
        run: new()
        {
            Cycle = 0.66f, Stand = 0.28f, Width = 0.04f,
            Lift = [0, 0.34f, 0.52f, 0.56f, 0.46f, 0],
            HeelUp = [64, 84, 92, 44, 4, 4],
        },
        guarded: new()
        {
            Cycle = 0.60f, Stand = 0.54f, Width = 0.16f,
            Lift = [0, 0.10f, 0.15f, 0.13f, 0.07f, 0],
            HeelUp = [26, 30, 20, 12, 10, 10],
        },
        walking:
        [
            AcrobatWalk,
            AcrobatWalk.Hips(0.015, 0.86, 0).Lean(9, -6, -1).Bend(10, 10)
                .LeftHand(-0.24, -0.56, 0.5).RightHand(0.42, -0.66, -0.2),
            AcrobatWalk.Hips(0.02, 0.92, 0).Lean(8, 0, -1).Bend(8, 0)
                .LeftHand(-0.38, -0.64, 0.16).RightHand(0.38, -0.64, 0.16),
            AcrobatWalk.Hips(0.01, 0.94, 0).Lean(7, 7, 0).Bend(7, -10)
                .LeftHand(-0.42, -0.64, -0.18).RightHand(0.26, -0.56, 0.46),
        ],
        running:
        [
            AcrobatRun,
            AcrobatRun.Hips(0.01, 0.8, 0).Lean(30, -7, -2).Bend(16, 14)
                .LeftHand(-0.18, -0.32, 0.66).RightHand(0.48, -0.4, -0.44),
            AcrobatRun.Hips(0.015, 0.89, 0).Lean(26, 2, -2).Bend(14, -4)
                .LeftHand(-0.38, -0.52, 0.22).RightHand(0.4, -0.54, 0.16).LeftElbow(-0.6, -0.2, -1),
            AcrobatRun.Hips(0, 1, 0).Lean(22, 10, 0).Bend(12, -18)
                .LeftHand(-0.46, -0.3, -0.48).RightHand(0.12, -0.24, 0.7).LeftElbow(-0.6, 0.3, -0.8),
        ]);

    /// <summary>In the order of the parameter "MoveStyle".</summary>
    public static readonly WalkStyle[] All = [Light, Heavy, Acrobat];

    private static Pose LightWalk => Stances.Light.Hips(0, 0.965, 0).Lean(3, -7, 1).Bend(3, 14).Look(2)
        .LeftHand(-0.06, -0.72, 0.46).RightHand(0.2, -0.86, -0.3).LeftElbow(-0.5, -0.2, -1).RightElbow(0.5, 0, -1)
        .LeftKnee(-0.12, 0, 1).RightKnee(0.12, 0, 1);

    private static Pose LightRun => Stances.Light.Hips(0, 0.93, 0).Lean(14, -10, 2).Bend(10, 26).Look(2)
        .LeftHand(0.15, 0.02, 0.66).RightHand(0.22, -0.46, -0.52).LeftElbow(-0.5, -1, -0.3).RightElbow(0.4, 0.2, -1)
        .LeftKnee(-0.05, -0.2, 1).RightKnee(0.05, 0.1, 1);

    private static Pose HeavyWalk => LightWalk.Hips(0, 0.93, 0).Lean(6, -9, 3).Bend(13, 18, -3).Look(2)
        .LeftHand(-0.2, -0.7, 0.44).RightHand(0.42, -0.8, -0.16).LeftElbow(-1, -0.1, -0.7).RightElbow(1, 0, -0.7)
        .LeftKnee(-0.3, 0, 1).RightKnee(0.3, 0, 1);

    private static Pose HeavyRun => LightRun.Hips(0, 0.9, 0).Lean(16, -10, 4).Bend(20, 24, -3).Look(0)
        .LeftHand(-0.08, -0.3, 0.66).RightHand(0.48, -0.5, -0.36).LeftElbow(-1, -0.4, -0.5).RightElbow(1, 0.2, -0.8)
        .LeftKnee(-0.25, -0.1, 1).RightKnee(0.25, 0.1, 1);

    private static Pose AcrobatWalk => LightWalk.Hips(0, 0.9, 0).Lean(8, -10, 0).Bend(8, 16).Look(-2)
        .LeftHand(-0.16, -0.5, 0.58).RightHand(0.4, -0.62, -0.36).LeftElbow(-0.9, -0.4, -0.4).RightElbow(0.7, 0, -1);

    private static Pose AcrobatRun => LightRun.Hips(0, 0.9, 0).Lean(24, -12, 3).Bend(14, 24).Look(-4)
        .LeftHand(-0.1, -0.18, 0.74).RightHand(0.46, -0.22, -0.62).LeftElbow(-0.8, -0.8, -0.2)
        .RightElbow(0.6, 0.5, -0.8);
}
