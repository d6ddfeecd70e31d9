namespace Arena.Engine.Animation;

/// <summary>
/// All that one figure can play: clips by trigger and index, ways to stand, walk and fall. It holds no state; figures of
/// the same kind share one.
/// </summary>
public sealed class AnimatorController
{
    private readonly Dictionary<string, TriggerMoves> _moves = [];
    private readonly Func<string, Clip> _clips;

    /// <param name="clips">Finds a clip by name, written for this figure.</param>
    public AnimatorController(Func<string, Clip> clips, IEnumerable<TriggerMoves> moves)
    {
        _clips = clips;
        foreach (var move in moves) _moves.Add(move.Trigger, move);
        Lasting = [.. _moves.Values.Where(move => move.While is not null)];
    }

    /// <summary>Moves that last while a boolean parameter is true.</summary>
    internal TriggerMoves[] Lasting { get; }

    /// <summary>By the parameter "MoveStyle".</summary>
    public required IReadOnlyList<WalkStyle> Styles { get; init; }

    /// <summary>Name of the clip that is played while "Falling" is true.</summary>
    public required string Fall { get; init; }

    /// <summary>Changes poses that are computed, so that a weapon stays at the ready.</summary>
    public Action<Pose>? Carry { get; init; }

    public WalkStyle StyleAt(int index) => Styles[index >= 0 && index < Styles.Count ? index : 0];

    public TriggerMoves? Find(string trigger) => _moves.GetValueOrDefault(trigger);

    public Clip Clip(string name) => _clips(name);

    /// <summary>Null when no clip has this trigger and index.</summary>
    public Clip? ClipFor(string trigger, int index) =>
        Find(trigger) is { } moves && index >= 0 && index < moves.Clips.Length ? _clips(moves.Clips[index]) : null;

    /// <summary>The same controller, playing another clip wherever it would play the one of this name.</summary>
    public AnimatorController Replacing(string name, Clip clip) =>
        new(asked => asked == name ? clip : _clips(asked), _moves.Values) { Styles = Styles, Fall = Fall, Carry = Carry };
}
