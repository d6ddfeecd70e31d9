namespace Arena.Engine.Animation;

/// <summary>The clips of a trigger, by the trigger's index.</summary>
public sealed record TriggerMoves(string Trigger, params string[] Clips)
{
    /// <summary>The integer parameter that holds the index.</summary>
    public string IndexParameter { get; init; } = Trigger + "Id";

    /// <summary>A boolean parameter: its move lasts as long as this is true, and comes back after whatever broke it off.</summary>
    public string? While { get; init; }

    /// <summary>Nothing else is played while this move lasts.</summary>
    public bool IsFinal { get; init; }

    /// <summary>Moves chest, head and arms; the legs go on standing or walking.</summary>
    public bool IsUpperBody { get; init; }

    /// <summary>Never breaks off another move.</summary>
    public bool IsPolite { get; init; }
}
