namespace Arena.Bench.Sight;

/// <summary>In how many frames there was something to see, and in how many of them it could not be seen.</summary>
internal readonly record struct Missed(int Frames, int Unseen)
{
    public double Percent => 100.0 * Unseen / Math.Max(1, Frames);

    public static Missed operator +(Missed one, Missed other) => new(one.Frames + other.Frames, one.Unseen + other.Unseen);

    public Missed Count(bool isSeen) => new(Frames + 1, Unseen + (isSeen ? 0 : 1));
}
