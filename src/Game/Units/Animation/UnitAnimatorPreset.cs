using Arena.Game.Units.Conditions;

namespace Arena.Game.Units.Animation;

/// <summary>What a kind of animator can play, and how long it takes. Written by a program from the clips, never by hand.</summary>
public sealed class UnitAnimatorPreset : AuthoredAsset
{
    /// <summary>When a unit may begin to fidget.</summary>
    public required IUnitCondition CanStartIdleAnimation { get; set; }

    // One of these is picked at random when the caller passes a negative index.
    public IReadOnlyList<int> DefaultHits { get; set; } = [0, 1];
    public IReadOnlyList<int> DefaultDefends { get; set; } = [0, 1, 2];
    public IReadOnlyList<int> DefaultEvasions { get; set; } = [0];
    public IReadOnlyList<int> DefaultDeaths { get; set; } = [0, 1];
    public IReadOnlyList<int> DefaultStandUp { get; set; } = [0];

    public AnimationsDurationList TriggerDurations { get; set; } = new();

    public float GetDuration(string trigger, int index, ILogger logger) => TriggerDurations.GetDuration(trigger, index, logger);
}

/// <summary>The variants of one trigger.</summary>
public sealed record AnimationDurationsPack(string TriggerName, IReadOnlyList<AnimationDuration> Durations)
{
    public AnimationDuration? Find(int index)
    {
        for (var i = 0; i < Durations.Count; i++)
            if (Durations[i].Index == index)
                return Durations[i];
        return null;
    }
}

public sealed record AnimationDuration(int Index, float Duration);

/// <summary>Idle clips that can replace each other.</summary>
public sealed class IdleAnimationsPreset : AuthoredAsset
{
    public List<IdleAnimations> Idles { get; set; } = [];
}

public sealed record IdleAnimations(int Index, Clip Clip);
