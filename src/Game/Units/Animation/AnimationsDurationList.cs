namespace Arena.Game.Units.Animation;

public sealed class AnimationsDurationList
{
    public List<AnimationDurationsPack> TriggerPacks { get; set; } = [];

    /// <summary>In seconds. 0, and an error in the log, for a variant that nobody has written.</summary>
    public float GetDuration(string trigger, int index, ILogger logger)
    {
        if (Find(trigger)?.Find(index) is { } found) return found.Duration;
        logger.Error($"Trigger {trigger} {index} not inited in animator preset");
        return 0;
    }

    public AnimationDurationsPack? Find(string trigger)
    {
        foreach (var pack in TriggerPacks)
            if (pack.TriggerName == trigger)
                return pack;
        return null;
    }
}
