using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>What happens to somebody at the other end of a web line. The skill moves the body.</summary>
internal static class VictimMoves
{
    public static MoveFamily Family => new("victim", Guard)
    {
        Face = Expression.Hurt,
        [Move.WebCaught] = Caught,
        [Move.WebPulled] = Pulled,
        [Move.WebWhirled] = Whirled,
        [Move.WebThrown] = Thrown,
        [Move.Trip] = Trip,
    };

    private static Pose Guard => Stances.Light;

    private static Pose Tied => Guard.Hips(0, 0.88, -0.1).Lean(-8, 8).Bend(6, 0).Look(4, 0)
        .LeftHand(0.24, -0.56, 0.3).RightHand(-0.22, -0.5, 0.34).LeftElbow(-1, -0.2, -0.2).RightElbow(1, -0.2, -0.2)
        .LeftFoot(-0.2, 0, 0.28, 0, -4).RightFoot(0.22, 0, -0.3, 0, 34);

    /// <summary>Arms tied to the chest: braces himself and tugs.</summary>
    private static void Caught(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.07, Snap, Tied.Hips(0, 0.9, 0.04).Lean(8, 0).Bend(20, 0))
            .Key(0.24, InOut, Tied)
            .Key(0.38, InOut, Tied.Hips(0.03, 0.86, -0.14).Lean(-12, -10).Bend(10, -16).Look(10, -20))
            .Key(0.52, InOut, Tied.Hips(-0.03, 0.86, -0.14).Lean(-12, 16).Bend(10, 16).Look(10, 20))
            .Key(0.7, InOut, Tied.Hips(0.03, 0.84, -0.16).Lean(-16, -10).Bend(10, -16).Look(10, -20))
            .Key(0.88, InOut, Tied.Hips(-0.03, 0.84, -0.16).Lean(-16, 16).Bend(10, 16).Look(10, 20))
            .Key(1.1, InOut, Tied)
            .Strike();
    }

    /// <summary>Torn off the feet, chest first, legs trail.</summary>
    private static void Pulled(ClipBuilder clip)
    {
        var drag = Tied.Hips(0, 0.92, 0).Lean(52, 0).Bend(-30, 0).Look(-8, 0)
            .LeftFoot(-0.12, 0.46, -0.74, 76, 0).RightFoot(0.14, 0.58, -0.64, 84, 8).LeftKnee(-0.1, -0.6, 1)
            .RightKnee(0.1, -0.6, 1);

        clip.From(Tied)
            .Key(0.08, Snap, Tied.Hips(0, 0.92, 0.08).Lean(20, 0).Bend(-20, 0)
                .LeftFoot(-0.16, 0.02, -0.1, 50, 0).RightFoot(0.18, 0.02, -0.46, 60, 20))
            .Key(0.22, Out, drag)
            .Key(0.42, InOut, drag.Bend(-24, 0).LeftFoot(-0.12, 0.58, -0.66, 80, 0).RightFoot(0.14, 0.46, -0.72, 80, 8))
            .Hold().Strike();
    }

    /// <summary>Swung round at the end of the line: lies in the air, head inwards.</summary>
    private static void Whirled(ClipBuilder clip)
    {
        var fly = Tied.Hips(0, 0.95, 0).Lean(0, 0).Bend(-14, 0).Look(-10, 0)
            .LeftFoot(-0.16, 0.04, -0.1, 60, 0).RightFoot(0.14, 0.1, 0.1, 60, 0)
            .Tip(84).Up(0);

        clip.From(fly)
            .Key(0.14, InOut, fly.Bend(-10, 10).LeftFoot(-0.12, 0.1, 0.12, 60, 0).RightFoot(0.18, 0.04, -0.12, 60, 0))
            .Key(0.28, InOut, fly)
            .Loop().Strike();
    }

    /// <summary>Let go: arms free, turns over and over.</summary>
    private static void Thrown(ClipBuilder clip)
    {
        var star = Guard.Hips(0, 0.92, 0).Lean(0, 0).Bend(-12, 0).Look(-10, 0)
            .LeftHand(-0.8, 0.4, 0.2).RightHand(0.76, 0.5, -0.1).LeftElbow(-0.3, -0.6, -1).RightElbow(0.3, -0.6, -1)
            .LeftFoot(-0.34, 0.16, 0.26, 40, -10).RightFoot(0.36, 0.2, -0.22, 60, 10).LeftKnee(-0.3, 0, 1)
            .RightKnee(0.3, 0, 1);

        clip.From(star.Tip(0))
            .Key(0.18, Linear, star.Bend(20, 0).LeftHand(-0.6, 0.1, 0.6).Tip(-120))
            .Key(0.36, Linear, star.Bend(4, 10).RightHand(0.6, -0.2, 0.6).Tip(-240))
            .Key(0.54, Linear, star.Tip(-360))
            .Loop();
    }

    /// <summary>Caught by a foot: falls over his own legs, hands first, and lies on his face.</summary>
    private static void Trip(ClipBuilder clip)
    {
        var trip = Guard.Hips(0, 0.86, 0.3).Lean(40, 0).Bend(4, 0).Look(-10, 0)
            .LeftHand(-0.3, 0.1, 0.9).RightHand(0.3, 0.2, 0.88).LeftElbow(-1, -0.2, 0).RightElbow(1, -0.2, 0)
            .LeftFoot(-0.16, 0.18, -0.3, 80, 0).RightFoot(0.18, 0.06, -0.34, 70, 10);
        var flat = Guard.Hips(0, 0.06, 0.5).Lean(88, 4).Bend(4, 0).Look(70, 30)
            .LeftHand(-0.5, 0.1, 0.66).RightHand(0.6, 0.1, 0.5).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .LeftFoot(-0.18, 0.02, -0.4, 86, -10).RightFoot(0.22, 0.02, -0.42, 86, 14).LeftKnee(-0.1, -1, 0)
            .RightKnee(0.1, -1, 0);

        clip.From(Guard)
            .Key(0.14, Out, trip)
            .Key(0.3, In, flat.Hips(0, 0.2, 0.46).Lean(76, 2).Look(20, 0)
                .LeftHand(-0.24, -0.6, 0.6).RightHand(0.3, -0.56, 0.6)
                .LeftFoot(-0.16, 0.34, -0.34, 80, 0).RightFoot(0.2, 0.5, -0.26, 80, 6))
            .Key(0.4, In, flat)
            .Key(0.5, Out, flat.Hips(0, 0.09, 0.5).LeftFoot(-0.18, 0.16, -0.36, 86, -10))
            .Key(0.6, In, flat)
            .Key(0.8, Linear, flat)
            .Hold().Root(0.06, 0).Root(0.4, 0.5, easing: Linear).Strike();
    }
}
