using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// The acrobat fights with the legs and never stands still: every blow is also a turn, a flip or a cartwheel.
/// </summary>
internal static class AcrobatMoves
{
    public static MoveFamily Family => new("acrobat", Guard)
    {
        Face = Expression.Shout,
        [Move.SideKick] = SideKick,
        [Move.WheelKick] = WheelKick,
        [Move.SomersaultKick] = SomersaultKick,
        [Move.Palm] = Palm,
        [Move.CartwheelKick] = CartwheelKick,
    };

    private static Pose Guard => Stances.Acrobat;

    private static void SideKick(ClipBuilder clip)
    {
        var load = Guard.Hips(0.02, 0.9, -0.06).Lean(0, 84, -14).Bend(6, -10, 0).Look(2, 4)
            .LeftHand(0.1, 0.06, 0.5).RightHand(0.4, 0.1, 0.1)
            .LeftFoot(-0.06, 0.56, 0.12, 20, 70).LeftKnee(0.5, 1, 0.8).RightFoot(0.1, 0, -0.12, 0, 96);
        var hit = load.Hips(0.04, 0.94, 0.06).Lean(0, 92, -46).Bend(0, -8, 6).Look(0, 2, -14)
            .LeftHand(0.2, -0.3, 0.36).RightHand(0.5, -0.2, -0.62).LeftElbow(0.2, -1, 0).RightElbow(0.5, -1, 0)
            .LeftFoot(0.02, 1.02, 1.08, 0, 92, -62).LeftKnee(0.8, 1, 0.3).RightFoot(0.1, 0, -0.1, 12, 112);

        clip.From(Guard)
            .Key(0.14, InOut, load)
            .Key(0.23, In, hit)
            .Key(0.34, Out, hit.Hips(0.04, 0.94, 0.09).LeftFoot(0.02, 1.04, 1.11, 0, 92, -62))
            .Key(0.46, InOut, load.Hips(0.02, 0.86, 0.1))
            .Key(0.66, InOut, Guard.Go(0.2))
            .On(0.23, CHECK_FOR_HIT).Root(0.14, 0).Root(0.56, 0.2).Strike();
    }

    /// <summary>Rear leg comes round in a high circle; the whole figure turns once about itself.</summary>
    private static void WheelKick(ClipBuilder clip)
    {
        var wheel1 = Guard.Hips(0, 0.86, 0).Lean(10, 10, 6).Bend(10, -26).Look(4, -8)
            .LeftHand(-0.6, -0.1, 0.3).RightHand(0.1, 0, 0.55)
            .LeftFoot(-0.06, 0, 0.34, 20, -40).LeftKnee(-0.5, 0, 0.8).RightFoot(0.44, 0.5, -0.16, 40, 30)
            .RightKnee(1, 0.4, 0.5);
        var wheel2 = wheel1.Hips(-0.06, 0.95, 0.1).Lean(-8, -52, 26).Bend(0, -10, 0).Look(0, -4, 8)
            .LeftHand(-0.56, -0.2, -0.3).RightHand(0.5, -0.34, -0.5).RightElbow(0.5, -0.5, -1)
            .LeftFoot(-0.06, 0, 0.3, 20, -84).RightFoot(0.1, 1.46, 0.96, -20, -50, 50).RightKnee(1, 0.5, 0.4);
        var wheel3 = wheel2.Lean(-4, -120, 22).Look(2, -70, 4)
            .LeftHand(-0.1, -0.2, -0.6).RightHand(-0.1, -0.1, 0.6)
            .LeftFoot(-0.06, 0, 0.28, 16, -140).RightFoot(-0.86, 0.92, 0.3, 0, -110, 40).RightKnee(-0.2, 0.6, 1);
        var wheel4 = Guard.Hips(-0.02, 0.76, 0.14).Lean(8, -250).Bend(12, 0).Look(2, -330)
            .LeftHand(0.1, -0.1, 0.7).RightHand(0.3, 0, 0.1)
            .LeftFoot(0.02, 0, 0.3, 26, -280).RightFoot(-0.02, 0, -0.2, 20, -250).LeftKnee(-0.4, 0, 1)
            .RightKnee(0.9, 0, 0);
        var wheel5 = Guard.Go(0.16).Lean(4, -302).Look(2, -358)
            .With(Channel.LeftFootTurn, 0, -350, 0).With(Channel.RightFootTurn, 0, -282, 0);

        clip.From(Guard)
            .Key(0.15, Flow, wheel1)
            .Key(0.26, Flow, wheel2)
            .Key(0.37, Flow, wheel3)
            .Key(0.54, Flow, wheel4)
            .Key(0.74, InOut, wheel5)
            .On(0.26, CHECK_FOR_HIT).Root(0.15, 0).Root(0.4, 0.16).Strike();
    }

    /// <summary>Backward somersault, the foot cuts upwards through the target. Tip counts backwards through one whole turn.</summary>
    private static void SomersaultKick(ClipBuilder clip)
    {
        var sink = Guard.Hips(0, 0.56, -0.04).Lean(24, 12).Bend(22, 0).Look(-4, 0)
            .LeftHand(-0.3, -0.5, -0.5).RightHand(0.3, -0.5, -0.5).LeftElbow(-0.6, 0.4, -1).RightElbow(0.6, 0.4, -1)
            .LeftFoot(-0.12, 0, 0.18, 6, 0).RightFoot(0.14, 0, -0.1, 24, 16).LeftKnee(-0.3, 0, 1).RightKnee(0.3, 0, 1);
        var rise = sink.Hips(0, 0.98, 0.04).Lean(-6, 0).Bend(-10, 0).Look(-20, 0)
            .LeftHand(-0.2, 0.9, 0.2).RightHand(0.2, 0.9, 0.2).LeftElbow(-1, 0, 0.3).RightElbow(1, 0, 0.3)
            .LeftFoot(-0.1, 0, 0.14, 44, 0).RightFoot(0.1, 0.24, 0.16, 40, 0);
        var cut = rise.Lean(0, 0).Bend(-8, 0).Look(8, 0)
            .LeftHand(-0.5, 0.6, -0.2).RightHand(0.5, 0.6, -0.2)
            .RightFoot(0.04, 0.62, 0.96, 20, 0).RightKnee(0.1, 1, 0.4).LeftFoot(-0.1, 0.12, 0.1, 50, 0)
            .Tip(-52).Up(0.3);
        var over = cut.Bend(10, 0)
            .LeftHand(-0.3, 0.7, 0.2).RightHand(0.3, 0.7, 0.2)
            .RightFoot(0.06, 0.3, 0.66, 40, 0).LeftFoot(-0.08, 0.42, 0.3, 50, 0)
            .Tip(-170).Up(0.52, -0.18);
        var tuck = over.Bend(36, 0).Look(30, 0)
            .LeftHand(-0.14, -0.5, 0.4).RightHand(0.14, -0.5, 0.4)
            .LeftFoot(-0.1, 0.52, 0.3, 40, 0).RightFoot(0.1, 0.54, 0.3, 40, 0)
            .Tip(-268).Up(0.3, -0.32);
        var down = sink.Hips(0, 0.66, 0).Bend(30, 0)
            .LeftHand(-0.5, -0.3, 0.4).RightHand(0.5, -0.3, 0.4)
            .LeftFoot(-0.14, 0, 0.14, 20, -6).RightFoot(0.16, 0, -0.06, 30, 14)
            .Tip(-360).Up(0, -0.36);
        var end3 = Guard.Go(-0.36).Tip(-360);

        clip.From(Guard)
            .Key(0.16, InOut, sink)
            .Key(0.25, In, rise)
            .Key(0.34, Flow, cut)
            .Key(0.47, Flow, over)
            .Key(0.58, Flow, tuck)
            .Key(0.69, Flow, down)
            .Key(0.78, Out, down.Hips(0, 0.52, 0))
            .Key(1.02, InOut, end3)
            .On(0.34, CHECK_FOR_HIT).Root(0.25, 0).Root(0.7, -0.36, easing: Linear).Strike();
    }

    private static void Palm(ClipBuilder clip)
    {
        var load = Guard.Hips(0.04, 0.66, -0.22).Lean(8, 74).Bend(10, 16)
            .RightHand(0.34, -0.1, -0.22).RightElbow(0.6, -0.6, -1).LeftHand(0.08, 0.02, 0.7);
        var hit = Guard.Hips(-0.02, 0.7, 0.2).Lean(12, -24).Bend(8, -34).Look(4, -4)
            .RightHand(-0.1, 0.06, 1).RightElbow(0.8, -0.8, 0).RightWrist(0, -70).LeftHand(-0.4, -0.2, -0.3)
            .LeftElbow(-0.7, 0, -1)
            .LeftFoot(-0.08, 0, 0.58, 0, 2).RightFoot(0.14, 0, -0.36, 46, 10).RightKnee(0.3, 0, 1);

        clip.From(Guard)
            .Key(0.12, InOut, load)
            .Key(0.2, In, hit)
            .Key(0.3, Out, hit.Hips(-0.02, 0.68, 0.25).Bend(12, -38))
            .Key(0.38, Linear, hit.Hips(-0.02, 0.68, 0.25).RightHand(-0.08, 0.04, 0.92))
            .Key(0.56, InOut, Guard.Go(0.14))
            .On(0.2, CHECK_FOR_HIT).Root(0.1, 0).Root(0.28, 0.14).Strike();
    }

    /// <summary>Cartwheel towards the enemy without hands: side-on, the first leg comes over like an axe.</summary>
    private static void CartwheelKick(ClipBuilder clip)
    {
        var reach = Guard.Hips(0, 0.92, 0.06).Lean(0, 86).Bend(0, 0).Look(0, 30)
            .LeftHand(0, 0.9, 0.3).RightHand(0, 0.9, -0.2).LeftElbow(1, 0, 0.3).RightElbow(1, 0, -0.3)
            .LeftFoot(0, 0, 0.46, 0, 60).RightFoot(0.02, 0, -0.32, 30, 90).LeftKnee(1, 0, 0.4).RightKnee(1, 0, -0.2);
        var over = reach.Hips(0, 0.95, 0).Look(0, 86)
            .LeftHand(0, 0.98, 0.16).RightHand(0, 0.98, -0.16)
            .LeftFoot(0, 0.1, 0.4, 30, 86).RightFoot(0.02, 0.14, -0.66, 40, 86)
            .Tip(118).Up(0.2, 0.38);
        var split = over.LeftHand(0, 0.96, 0.2).RightHand(0, 0.96, -0.2)
            .LeftFoot(0, 0.16, 0.62, 50, 86).RightFoot(0, 0.16, -0.62, 50, 86)
            .Tip(185).Up(0.3, 0.58);
        var axe = split.LeftHand(0.2, 0.8, 0.3).RightHand(0.2, 0.74, -0.3)
            .LeftFoot(0.02, 0.24, 0.56, 50, 86).RightFoot(0, 0.02, -0.36, 20, 86)
            .Tip(282).Up(-0.1, 0.7);
        var land = Guard.Hips(0, 0.7, 0).Lean(10, 80).Bend(16, 0).Look(4, 20)
            .LeftHand(0.3, -0.1, 0.6).RightHand(0.4, 0, -0.5)
            .RightFoot(0.02, 0, -0.2, 0, 90).LeftFoot(-0.02, 0.2, 0.44, 10, 60).LeftKnee(0.6, 0, 1).RightKnee(1, 0, 0)
            .Tip(348).Up(0, 1.4);

        clip.From(Guard)
            .Key(0.13, InOut, reach)
            .Key(0.19, In, over.Tip(38).Up(0.22, 0.28))
            .Key(0.27, Flow, over)
            .Key(0.38, Flow, split)
            .Key(0.49, Flow, axe)
            .Key(0.6, Flow, land)
            .Key(0.84, InOut, Guard.Go(1.44).Tip(360))
            .On(0.49, CHECK_FOR_HIT).Root(0.12, 0).Root(0.49, 0.75, easing: Linear).Root(0.62, 1.44, easing: Linear)
            .Lasts(0.66).Strike();
    }
}
