using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Short shots of a line that another move takes over, and what follows them besides the leap, the yank and the throw.</summary>
internal static class LineMoves
{
    public static MoveFamily Family => new("line", Guard)
    {
        Face = Expression.Shout,
        [Move.WebLine] = Line,
        [Move.WebLineUp] = LineUp,
        [Move.WebYankDown] = YankDown,
        [Move.WebDive] = Dive,
        [Move.WebDivePunch] = DivePunch,
        [Move.StringPull] = StringPull,
        [Move.StringPlay] = StringPlay,
    };

    private static Pose Guard => Stances.Light;

    private static Pose ShotUp => WebMoves.Shot.Lean(-6, -4).Bend(-10, -22).Look(-34, 0).RightHand(-0.06, 0.68, 0.72);

    private static Pose Diving => Guard.Hips(0, 0.98, 0).Lean(48, 30).Bend(-14, 26).Look(-4, 0)
        .LeftHand(0, 0.06, 0.96).RightHand(0.42, 0.3, -0.5).RightElbow(0.7, 0.4, -0.6)
        .LeftFoot(-0.1, 0.56, -0.1, 50, 0).RightFoot(0.12, 0.5, -0.82, 84, 10).LeftKnee(-0.1, 0, 1).RightKnee(0.2, -0.6, 1);

    private static Pose Puppeteer => Guard.Hips(0, 0.9, -0.1).Lean(-8, 6).Bend(-6, 0).Look(6, 0, 10)
        .LeftHand(-0.1, 0.62, 0.6).RightHand(0.1, 0.7, 0.5).LeftElbow(-1, 0.3, 0).RightElbow(1, 0.3, 0);

    /// <summary>As long as it takes to tell a tap from a hold, so that neither has to wait.</summary>
    private static void Line(ClipBuilder clip) => Shoot(clip, WebMoves.Shot, 0.27);

    private static void LineUp(ClipBuilder clip) => Shoot(clip, ShotUp, 0.32);

    internal static ClipBuilder Shoot(ClipBuilder clip, Pose shot, double length) => clip.From(Guard)
        .Key(0.05, InOut, Guard.Hips(0.04, 0.85, -0.06).Lean(4, 40).Bend(8, 18).RightHand(0.2, -0.1, 0.2).RightElbow(0.6, -0.6, -1))
        .Key(0.11, In, shot)
        .Key(0.17, Out, shot.Hips(-0.01, 0.84, 0.04))
        .Key(length, InOut, shot)
        .On(0.11, WEB_SPAWN).Strike();

    /// <summary>Hangs his whole weight on the line and ends on one knee.</summary>
    private static void YankDown(ClipBuilder clip)
    {
        var reach = ShotUp.Hips(0, 0.94, 0.06).LeftHand(0.24, 0.7, 0.62).LeftElbow(-1, -0.2, 0);
        var down = Guard.Hips(0.02, 0.5, -0.08).Lean(36, 14).Bend(36, 6).Look(-4, 0)
            .LeftHand(0.28, -0.82, 0.3).RightHand(-0.14, -0.9, 0.16).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .RightFoot(0.24, 0, -0.34, 50, 30);

        clip.From(ShotUp)
            .Key(0.05, Out, reach)
            .Key(0.19, In, down)
            .Key(0.36, Out, down.Hips(0.02, 0.47, -0.08).Bend(40, 6))
            .Key(0.6, InOut, Guard)
            .Heard(0.02, Sfx.AirDash).Strike();
    }

    private static void Dive(ClipBuilder clip) => clip.From(WebMoves.Brace)
        .Key(0.12, Out, Diving.Lean(30, 16).Bend(-10, 10).RightHand(0.2, 0.1, 0.3))
        .Key(0.36, InOut, Diving)
        .Heard(0, Sfx.AirDash).Strike();

    private static void DivePunch(ClipBuilder clip)
    {
        var hit = Diving.Hips(0, 0.96, -0.06).Lean(30, -20).Bend(14, -34).Look(10, -4)
            .RightHand(-0.12, 0, 1).RightElbow(1, 0.3, 0).LeftHand(-0.46, -0.2, -0.36).LeftElbow(-0.6, 0.2, -1)
            .LeftFoot(-0.14, 0.2, 0.2, 20, 0).RightFoot(0.16, 0.36, -0.56, 80, 10);
        var down = Guard.Hips(-0.02, 0.58, 0.02).Lean(34, -22).Bend(28, -32).Look(6, -4)
            .RightHand(-0.3, -0.6, 0.6).RightElbow(1, 0.3, 0).LeftHand(-0.5, 0.1, -0.5).LeftElbow(-0.5, 0.4, -1);

        clip.From(Diving)
            .Key(0.06, In, hit)
            .Key(0.18, Linear, down)
            .Key(0.32, Out, down.Hips(-0.02, 0.55, 0.04))
            .Key(0.58, InOut, Guard)
            .On(0.06, CHECK_FOR_HIT).Strike();
    }

    /// <summary>A puppeteer takes up the slack with his fingertips.</summary>
    private static void StringPull(ClipBuilder clip) => clip.From(WebMoves.Shot)
        .Key(0.2, InOut, Puppeteer.Hips(0, 0.78, 0.1).Lean(18, 6).Bend(12, 0).LeftHand(0, 0.1, 0.9).RightHand(0, 0.2, 0.9))
        .Heard(0, Sfx.WebStretch);

    private static void StringPlay(ClipBuilder clip) => clip
        .From(Puppeteer.Hips(0, 0.78, 0.1).Lean(18, 6).Bend(12, 0).LeftHand(0, 0.1, 0.9).RightHand(0, 0.2, 0.9))
        .Key(0.1, Snap, Puppeteer.RightHand(0.1, 0.92, 0.2))
        .Key(0.26, InOut, Puppeteer.Lean(-8, 6, 6).Look(6, 0, -10).LeftHand(-0.1, 0.9, 0.3).RightHand(0.1, 0.4, 0.66))
        .Key(0.42, InOut, Puppeteer.Lean(-8, 6, -6).LeftHand(-0.1, 0.4, 0.66).RightHand(0.1, 0.9, 0.3))
        .Key(0.58, InOut, Puppeteer)
        .Key(0.76, InOut, Guard)
        .Heard(0.02, Sfx.AirDash).Lasts(0.55).Strike();
}
