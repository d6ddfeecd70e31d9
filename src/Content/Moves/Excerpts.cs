namespace Arena.Content.Moves;

/// <summary>New clips made from parts of others.</summary>
internal static class Excerpts
{
    /// <summary>Writes another move's poses, root motion and events into this clip.</summary>
    /// <param name="clip">Still empty.</param>
    /// <param name="source">Writes the other move.</param>
    /// <param name="speed">Above 1 it is played faster.</param>
    /// <param name="from">Time of the key pose to begin with.</param>
    /// <param name="until">The clip reports its end here and calls nothing later. Its poses go on in case nothing follows.</param>
    public static ClipBuilder Replay(
        this ClipBuilder clip, Action<ClipBuilder> source, double speed = 1, double from = 0, double until = double.MaxValue)
    {
        const double tolerance = 0.001;
        var builder = new ClipBuilder("source");
        source(builder);
        var original = builder.Build();
        var keys = ((KeyTrack)original.Track).Keys.Where(key => key.Time > from - tolerance).ToList();
        var start = original.Root?.At(keys[0].Time).Item1 ?? default;
        for (var i = 0; i < keys.Count; i++)
        {
            var time = (keys[i].Time - keys[0].Time) / speed;
            clip.Key(time, keys[i].Easing, keys[i].Pose.Go(-start.Z, -start.X));
            if (i > 0 && original.Root?.At(keys[i].Time) is var (place, yaw))
                clip.Root(time, place.Z - start.Z, place.X - start.X, yaw, Easing.Linear);
        }

        foreach (var called in original.Events.Where(called => called.Time > from && called.Time < until))
            clip.Call((called.Time - from) / speed, called.Receiver, called.Argument);
        if (until < original.Length) clip.Lasts((until - from) / speed);
        return clip.Strike();
    }
}
