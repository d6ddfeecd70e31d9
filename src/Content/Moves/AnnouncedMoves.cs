using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// How enemies strike: like everybody else, but they draw back and wait for a moment first. That moment is the player's.
/// </summary>
internal static class AnnouncedMoves
{
    /// <summary>Drawing back takes longer by this than in a blow that comes unannounced.</summary>
    private const double Slowness = 0.1;

    public static IEnumerable<MoveFamily> Families =>
    [
        Announce(LightMoves.Family, (Move.WideHook, Move.Hook, 0.3)),
        Announce(
            HeavyMoves.Family, (Move.BigSwing, Move.Haymaker, 0.26), (Move.SlowBackhand, Move.Backhand, 0.3),
            (Move.HugeHammer, Move.Hammer, 0.36),
            (Move.ShoveOff, Move.Boot, 0.26)),
        Announce(AcrobatMoves.Family, (Move.SlowWheel, Move.WheelKick, 0.34)),
    ];

    private static MoveFamily Announce(MoveFamily family, params ReadOnlySpan<(string Name, string Blow, double Wait)> moves)
    {
        var announced = new MoveFamily($"announced {family.Name}", family.Guard);
        foreach (var (name, blow, wait) in moves) announced[name] = clip => Write(clip, family[blow], wait);
        return announced;
    }

    private static void Write(ClipBuilder clip, Action<ClipBuilder> writeBlow, double wait)
    {
        var original = new ClipBuilder("blow");
        writeBlow(original);
        var blow = original.Build();
        var keys = ((KeyTrack)blow.Track).Keys;
        var (start, load) = (keys[0], keys[1]);

        // Nobody stands quite still with a fist behind his ear.
        var tense = load.Pose.Copy();
        tense[Channel.Hips] += new Vector3(0, -0.04f, -0.03f);

        clip.From(start.Pose).Key(load.Time + Slowness, InOut, load.Pose).Key(load.Time + wait, InOut, tense).Strike();
        clip.Root(load.Time + wait, 0);
        foreach (var key in keys.Skip(2))
        {
            clip.Key(key.Time + wait, key.Easing, key.Pose);
            if (blow.Root?.At(key.Time) is var (place, yaw)) clip.Root(key.Time + wait, place.Z, place.X, yaw, Linear);
        }

        foreach (var called in blow.Events) clip.Call(called.Time + wait, called.Receiver, called.Argument);
    }
}
