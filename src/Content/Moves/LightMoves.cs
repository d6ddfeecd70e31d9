using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// The light fighter: quick straight punches, then the legs.
/// A blow is four poses: load (away from the target), hit (the frame of check4Hit), through (a little past it, slowing
/// down), back to the guard. Reach the hit with In, so that the limb arrives at full speed in the very frame in which the
/// blow lands. Faster: bring load and hit closer together. Heavier: load longer, let it go further through, return later.
/// Higher: raise the second number of the hand or foot that hits.
/// </summary>
internal static class LightMoves
{
    public static MoveFamily Family => new("light", Guard)
    {
        Face = Expression.Shout,
        [Move.Jab] = Jab,
        [Move.Hook] = Hook,
        [Move.HighKick] = HighKick,
        [Move.Cross] = Cross,
        [Move.OneTwo] = OneTwo,
        [Move.Knee] = Knee,
        [Move.BackKick] = BackKick,
        [Move.Sweep] = Sweep,
    };

    private static Pose Guard => Stances.Light;

    private static void Jab(ClipBuilder clip)
    {
        var load = Guard.Hips(0.03, 0.87, -0.07).Lean(4, 18).Bend(14, -8)
            .LeftHand(0.05, 0.02, 0.4).RightHand(-0.1, 0.02, 0.5);
        var hit = Guard.Hips(-0.02, 0.85, 0.26).Lean(10, 46).Bend(12, 22).Look(8, 4, 4)
            .LeftHand(0.12, 0.1, 1).LeftElbow(-1, -0.5, 0).RightHand(-0.16, 0.08, 0.4)
            .LeftFoot(-0.18, 0, 0.62).RightFoot(0.22, 0, -0.3, 38, 50);
        var through = hit.Hips(-0.02, 0.84, 0.31).Bend(16, 27).LeftHand(0.16, 0.08, 1);
        var back = Guard.Go(0.26).Hips(0, 0.87, 0.29)
            .LeftHand(0.18, 0.02, 0.48)
            .RightFoot(0.24, 0.06, -0.16, 26, 52);

        clip.From(Guard)
            .Key(0.09, Out, load)
            .Key(0.16, In, hit)
            .Key(0.23, Out, through)
            .Key(0.34, InOut, back)
            .Key(0.46, InOut, Guard.Go(0.28))
            .On(0.16, CHECK_FOR_HIT).Root(0.16, 0.2, easing: In).Root(0.3, 0.28, easing: Out).Strike();
    }

    private static void Hook(ClipBuilder clip)
    {
        var load = Guard.Hips(0.08, 0.83, -0.12).Lean(6, 62).Bend(8, 40, -6).Look(4, 8)
            .RightHand(0.62, -0.02, -0.34).RightElbow(0.7, -0.6, -1).LeftHand(0.1, 0.2, 0.72);
        var hit = Guard.Hips(-0.02, 0.84, 0.22).Lean(10, -14, 4).Bend(12, -30, 5).Look(6, -6, 5)
            .RightHand(-0.16, 0.2, 0.72).RightElbow(1, 0.45, -0.1).LeftHand(0, 0.12, 0.36).LeftElbow(-1, -0.7, -0.4)
            .LeftFoot(-0.2, 0, 0.5, 0, 0).RightFoot(0.24, 0, -0.18, 46, 10).RightKnee(0.2, 0, 1);
        var through = hit.Hips(-0.05, 0.83, 0.28).Lean(14, -34, 6).Bend(18, -50, 8).Look(8, -20, 6)
            .RightHand(-0.72, 0.04, 0.32).RightElbow(0.7, 0.35, 0.8)
            .RightFoot(0.22, 0, -0.14, 54, -8);

        clip.From(Guard)
            .Key(0.17, InOut, load)
            .Key(0.27, In, hit)
            .Key(0.37, Out, through)
            .Key(0.46, Linear, through.RightHand(-0.7, -0.04, 0.34))
            .Key(0.68, InOut, Guard.Go(0.18))
            .On(0.27, CHECK_FOR_HIT).Root(0.18, 0).Root(0.32, 0.18).Strike();
    }

    private static void HighKick(ClipBuilder clip)
    {
        var knee = Guard.Hips(-0.08, 0.93, 0.14).Lean(-6, 8, 6).Bend(16, -10)
            .LeftHand(0, 0.15, 0.55).RightHand(0.25, -0.2, 0.45)
            .RightFoot(0.1, 0.62, 0.24, 40, 0).RightKnee(0.25, 0.8, 1).LeftFoot(-0.14, 0, 0.26, 0, -28)
            .LeftKnee(-0.4, 0, 1);
        var hit = Guard.Hips(-0.1, 0.965, 0.18).Lean(-34, -52, 16).Bend(10, -8, -8).Look(0, 2, 8)
            .LeftHand(-0.3, 0.05, 0.42).LeftElbow(-1, -0.9, 0).RightHand(0.42, -0.62, -0.35).RightElbow(0.6, 0, -1)
            .RightFoot(0.04, 1.3, 1.06, -52, -12).RightKnee(0.8, 0.8, 0.2).LeftFoot(-0.14, 0, 0.24, 12, -78)
            .LeftKnee(-1, 0, 0.6);
        var through = hit.Hips(-0.11, 0.965, 0.21).Lean(-38, -60, 18)
            .RightHand(0.45, -0.52, -0.5)
            .RightFoot(-0.12, 1.32, 1.02, -52, -20);
        var fold = knee.Hips(-0.06, 0.92, 0.16).Lean(2, -10, 4).RightFoot(0.08, 0.5, 0.4, 10, 0);

        clip.From(Guard)
            .Key(0.17, InOut, knee)
            .Key(0.27, In, hit)
            .Key(0.38, Out, through)
            .Key(0.52, InOut, fold)
            .Key(0.76, InOut, Guard.Go(0.1))
            .On(0.27, CHECK_FOR_HIT).Root(0.3, 0.1).Strike();
    }

    private static void Cross(ClipBuilder clip)
    {
        var load = Guard.Hips(0.04, 0.85, -0.06).Lean(8, 48).Bend(12, 22)
            .RightHand(0.12, 0, 0.24).LeftHand(0.1, 0.16, 0.6).RightElbow(0.6, -1, -0.5);
        var hit = Guard.Hips(-0.02, 0.85, 0.24).Lean(12, -18, 2).Bend(14, -34, 2).Look(8, -4, 4)
            .RightHand(-0.14, 0.08, 1).RightElbow(1, -0.4, 0).LeftHand(0.1, 0.18, 0.3).LeftElbow(-0.6, -1, -0.2)
            .LeftFoot(-0.2, 0, 0.5, 0, 2).RightFoot(0.22, 0, -0.22, 52, 8).RightKnee(0.25, 0, 1);
        var through = hit.Hips(-0.03, 0.84, 0.3).Lean(14, -26, 3).Bend(18, -42, 3).RightHand(-0.24, 0.02, 1);

        clip.From(Guard)
            .Key(0.11, InOut, load)
            .Key(0.19, In, hit)
            .Key(0.27, Out, through)
            .Key(0.36, Linear, through.RightHand(-0.16, 0, 0.8))
            .Key(0.54, InOut, Guard.Go(0.18))
            .On(0.19, CHECK_FOR_HIT).Root(0.1, 0).Root(0.26, 0.18).Strike();
    }

    /// <summary>Jab and cross in the time of one blow. Each takes a damage of its own from the combo.</summary>
    private static void OneTwo(ClipBuilder clip)
    {
        var one = Guard.Hips(-0.02, 0.85, 0.2).Lean(10, 46).Bend(12, 22).Look(8, 4, 4)
            .LeftHand(0.12, 0.1, 1).LeftElbow(-1, -0.5, 0).RightHand(0.1, 0, 0.26)
            .LeftFoot(-0.18, 0, 0.58).RightFoot(0.24, 0, -0.34, 38, 50);
        var two = one.Hips(-0.02, 0.84, 0.34).Lean(12, -18, 2).Bend(14, -34, 2).Look(8, -4, 4)
            .RightHand(-0.14, 0.08, 1).RightElbow(1, -0.4, 0).LeftHand(0.1, 0.18, 0.3).LeftElbow(-0.6, -1, -0.2)
            .RightFoot(0.22, 0, -0.12, 52, 8).RightKnee(0.25, 0, 1);

        clip.From(Guard)
            .Key(0.05, Out, Guard.Hips(0.03, 0.87, -0.05).LeftHand(0.05, 0.02, 0.44))
            .Key(0.12, In, one)
            .Key(0.23, In, two)
            .Key(0.31, Out, two.Bend(18, -42, 3).RightHand(-0.24, 0.02, 1))
            .Key(0.54, InOut, Guard.Go(0.26))
            .On(0.12, CHECK_FOR_HIT).On(0.23, CHECK_FOR_HIT).Root(0.26, 0.26).Strike();
    }

    private static void Knee(ClipBuilder clip)
    {
        var load = Guard.Hips(0.02, 0.84, 0.04).Lean(10, 40).Bend(6, 6)
            .LeftHand(0.1, 0.26, 0.8).RightHand(-0.02, 0.22, 0.78)
            .RightFoot(0.24, 0, -0.34, 40, 40);
        var hit = Guard.Hips(-0.05, 1, 0.36).Lean(-14, -14, 2).Bend(34, 4).Look(12, 0)
            .LeftHand(0.02, -0.52, 0.42).RightHand(0.1, -0.5, 0.44).LeftElbow(-1, 0.1, -0.3).RightElbow(1, 0.1, -0.3)
            .RightFoot(0.02, 0.66, 0.52, 56, 0).RightKnee(0.05, 1, 1).LeftFoot(-0.1, 0, 0.26, 34, -12)
            .LeftKnee(-0.2, 0, 1);

        clip.From(Guard)
            .Key(0.13, InOut, load)
            .Key(0.23, In, hit)
            .Key(0.32, Out, hit.Hips(-0.05, 1.02, 0.4)
                .RightFoot(0.02, 0.74, 0.56, 50, 0).LeftFoot(-0.1, 0, 0.26, 42, -12))
            .Key(0.42, InOut, hit.Hips(-0.02, 0.92, 0.36).Lean(0, 6).Bend(16, 4)
                .LeftHand(0.1, -0.1, 0.6).RightHand(0, -0.1, 0.5)
                .RightFoot(0.14, 0.24, 0.26, 30, 20))
            .Key(0.6, InOut, Guard.Go(0.24))
            .On(0.23, CHECK_FOR_HIT).Root(0.08, 0).Root(0.28, 0.24).Strike();
    }

    /// <summary>The hips make one whole turn to the left: Lean counts from 30 down to -330.</summary>
    private static void BackKick(ClipBuilder clip)
    {
        var spin1 = Guard.Hips(-0.02, 0.84, 0.08).Lean(8, -60).Bend(6, -20).Look(4, -10)
            .LeftHand(0.1, -0.05, 0.5).RightHand(-0.12, 0.05, 0.42)
            .LeftFoot(-0.04, 0, 0.3, 20, -70).RightFoot(0.22, 0, -0.26, 40, 0).LeftKnee(-0.6, 0, 0.6);
        var spin2 = Guard.Hips(-0.06, 0.9, 0.12).Lean(14, -150).Bend(6, -16).Look(4, -205)
            .LeftHand(-0.2, -0.1, -0.44).RightHand(0.12, -0.1, -0.46).LeftElbow(0, -1, 0.4).RightElbow(0, -1, 0.4)
            .LeftFoot(-0.06, 0, 0.26, 26, -165).RightFoot(0.04, 0.48, 0.1, 30, -170).LeftKnee(0, 0, -1)
            .RightKnee(0.1, 0.2, -1);
        var spin3 = Guard.Hips(-0.08, 0.95, 0.16).Lean(56, -182, 0).Bend(-4, -6).Look(20, -290)
            .LeftHand(0.05, -0.3, -0.52).RightHand(-0.24, -0.36, -0.44).LeftElbow(0.6, -0.3, -0.2)
            .RightElbow(-0.6, -0.3, -0.2)
            .LeftFoot(-0.08, 0, 0.2, 14, -176).RightFoot(-0.04, 0.98, 1.12, 82, -180).LeftKnee(0.1, 0, -1)
            .RightKnee(0, -1, -0.1);
        var spin4 = Guard.Hips(-0.02, 0.88, 0.16).Lean(14, -290, 0).Bend(8, -12).Look(6, -352)
            .LeftHand(0.3, 0.05, 0.3).RightHand(0.2, -0.2, 0.4)
            .LeftFoot(-0.16, 0, 0.22, 20, -300).RightFoot(0.26, 0.26, 0.02, 20, -280).LeftKnee(-0.5, 0, 0.7)
            .RightKnee(0.9, 0, 0.2);
        var home = Guard.Go(0.14).Lean(6, -330).Look(4, -358)
            .With(Channel.LeftFootTurn, 0, -352, 0).With(Channel.RightFootTurn, 16, -308, 0);

        clip.From(Guard)
            .Key(0.13, Flow, spin1)
            .Key(0.24, Flow, spin2)
            .Key(0.34, In, spin3)
            .Key(0.44, Out, spin3.RightFoot(-0.04, 1, 1.16, 82, -184))
            .Key(0.62, InOut, spin4)
            .Key(0.84, InOut, home)
            .On(0.34, CHECK_FOR_HIT).Root(0.34, 0.14).Strike();
    }

    /// <summary>Drops on the left heel and swings the straight leg round. Tip turns the whole figure once to the left.</summary>
    private static void Sweep(ClipBuilder clip)
    {
        var low = Guard.Hips(0, 0.34, 0).Lean(30, 10, 10).Bend(24, 0, 10).Look(4, 30)
            .LeftHand(-0.3, -0.9, 0.3).RightHand(0.1, -0.8, 0.5).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
            .LeftFoot(-0.08, 0, 0.02, 46, 10).LeftKnee(-0.4, 0.2, 1).RightFoot(0.96, 0.03, 0.06, -20, 60)
            .RightKnee(0, 1, 0.2);

        clip.From(Guard)
            .Key(0.16, InOut, low.RightHand(0.4, -0.3, 0.3).RightFoot(0.6, 0, -0.1, 0, 60).Tip(0, 34))
            .Key(0.27, In, low.Tip(0, -50))
            .Key(0.34, Linear, low.Tip(0, -116))
            .Key(0.44, Linear, low.Look(4, 60).Tip(0, -210))
            .Key(0.58, Out, low.Hips(0, 0.46, 0)
                .RightHand(0.2, -0.2, 0.5)
                .RightFoot(0.44, 0.02, 0.02, 10, 60)
                .Tip(0, -330))
            .Key(0.84, InOut, Guard.Tip(0, -360))
            .On(0.22, CHECK_FOR_HIT_START).On(0.44, CHECK_FOR_HIT_END).Strike();
    }
}
