namespace Arena.Content.Moves;

/// <summary>Moves that leave from and return to the same guard, written in one file.</summary>
internal sealed class MoveFamily(string name, Pose guard)
{
    private readonly Dictionary<string, Action<ClipBuilder>> _moves = [];

    public string Name => name;
    public Pose Guard => guard;
    public IEnumerable<string> Moves => _moves.Keys;

    /// <summary>How a figure looks while it does one of them.</summary>
    public Expression Face { get; init; }

    public Action<ClipBuilder> this[string move]
    {
        get => _moves[move];
        set => _moves.Add(move, value);
    }

    /// <summary>The key pose that one of them has at a time, for other moves to borrow.</summary>
    public Pose KeyPose(string move, double time)
    {
        var clip = new ClipBuilder(move);
        _moves[move](clip);
        return ((KeyTrack)clip.Build().Track).Keys.First(key => Math.Abs(key.Time - time) < 0.001).Pose;
    }
}
