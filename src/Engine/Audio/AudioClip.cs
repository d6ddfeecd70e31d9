namespace Arena.Engine.Audio;

/// <summary>
/// Something that a source can play. It exists from the start but is made in the background:
/// a sound asked for too early is skipped, because a late blow is worse than a silent one;
/// music and loops begin as soon as they are ready.
/// </summary>
public abstract class AudioClip(string name)
{
    public string Name { get; } = name;

    /// <summary>The sound that this is a variant of.</summary>
    public string Sound { get; init; } = name;

    public abstract bool IsReady { get; }

    /// <summary>Goes round until it is stopped.</summary>
    public abstract bool IsLoop { get; }

    /// <summary>How long it takes to die away when stopped.</summary>
    internal abstract double FadeSeconds { get; }

    /// <summary>Makes the sound. Takes a while, and may run on any thread.</summary>
    public abstract void Make();

    public override string ToString() => Name;
}
