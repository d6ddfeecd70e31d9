namespace Arena.Bench.Journey;

/// <summary>
/// Runs of one stage that are alike frame by frame. A frame counts with the shortest of its times: what held up only one run was the
/// machine's doing.
/// </summary>
internal sealed class Repetition
{
    private readonly IReadOnlyList<Recording> _runs;

    /// <summary>Says so where the runs part. What follows can't be compared and is left out.</summary>
    public Repetition(string name, IReadOnlyList<Recording> runs)
    {
        _runs = runs;
        var (shortest, longest) = (runs.Min(run => run.Frames.Count), runs.Max(run => run.Frames.Count));
        var alike = Enumerable.Range(0, shortest)
            .TakeWhile(frame => runs.All(run => IsSame(run.Frames[frame], runs[0].Frames[frame]))).Count();
        if (alike < longest) Console.WriteLine($"  THE RUNS DIFFER from frame {alike} of {longest} on");
        Figure.Print($"{name}.frames.unlike", longest - alike, "frames", 0);
        Frames = [.. Enumerable.Range(0, alike).Select(frame => runs.Select(run => run.Frames[frame]).MinBy(known => known.Cost.Time))];
    }

    /// <summary>Each from the run that was fastest in it.</summary>
    public IReadOnlyList<RecordedFrame> Frames { get; }

    private static bool IsSame(in RecordedFrame one, in RecordedFrame other) =>
        one with { Cost = default } == other with { Cost = default };

    /// <param name="frames">How many of them to look at.</param>
    public void PrintSlowest(string name, int frames, double goal)
    {
        frames = Math.Min(frames, Frames.Count);
        var slowest = Frames.Take(frames).Concat(Collections(frames)).MaxBy(frame => frame.Cost.Time);
        var leftOut = _runs.SelectMany(run => run.Frames.Take(frames).Where((frame, number) =>
            frame.Cost.Time > goal && frame.Cost.Collecting == 0 && Frames[number].Cost.Time <= goal)).ToList();
        Console.WriteLine($"  the slowest of {frames} frames, in {slowest.Shown}, took {slowest.Cost}");
        var longest = leftOut.Select(frame => frame.Cost.Time).DefaultIfEmpty().Max();
        Console.WriteLine(FormattableString.Invariant(
            $"  left out as the machine's: {leftOut.Count} frames of {_runs.Count} runs that took over {goal} ms, at most {longest:0.0}"));
        Figure.Print($"{name}.frame.slowest", slowest.Cost.Time, "ms", goal);
    }

    public void PrintCollections(string name, int frames) => Figure.Print(
        $"{name}.collection.slowest", Collections(frames).Select(frame => frame.Cost.Collecting).DefaultIfEmpty().Max(), "ms", 5);

    /// <summary>
    /// What other threads leave to the collector moves a collection by some frames. So the first of each run are compared, the second,
    /// and so on, and none is taken for the machine's.
    /// </summary>
    private List<RecordedFrame> Collections(int frames)
    {
        var collections = _runs.Select(run => run.Frames.Take(frames).Where(frame => frame.Cost.Collecting > 0).ToList()).ToList();
        return
        [
            .. Enumerable.Range(0, collections.Max(run => run.Count))
                .Select(number => collections.Where(run => run.Count > number).Select(run => run[number]).MinBy(frame => frame.Cost.Time)),
        ];
    }
}
