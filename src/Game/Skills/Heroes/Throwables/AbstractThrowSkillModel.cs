namespace Arena.Game.Skills.Heroes.Throwables;

public abstract class AbstractThrowSkillModel : ActiveSkillModel
{
    /// <summary>Carries a container of the skill's kind.</summary>
    public required Template ThrowObject { get; set; }

    /// <summary>At this distance the whole arc takes <see cref="FlyDuration"/>; nearer targets are reached sooner.</summary>
    public required float OptimalThrowDistance { get; set; }

    public float FlyDuration { get; set; }

    public float MaxHeight { get; set; }

    /// <summary>Share of the height over the share of the flight.</summary>
    public required Curve HeightCurve { get; set; }

    public AnimatorTriggerInfo ThrowTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Seconds before the animation. Only the poison throw waits for it.</summary>
    public float ThrowDelay { get; set; }

    /// <summary>How far ahead it lands when the target is gone.</summary>
    public float ThrowDistance { get; set; } = 5;
}
