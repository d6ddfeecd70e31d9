namespace Arena.Rehearsal;

/// <summary>Plays without thinking: always the same steps, always the same buttons.</summary>
/// <param name="Steps">What he does with his feet.</param>
/// <param name="HasBlows">He hammers the attack button whenever somebody is near.</param>
/// <param name="Specials">Pressed in turn, as soon as they are ready.</param>
/// <param name="Pause">Seconds from one of them to the next, during which he strikes.</param>
/// <param name="StaysWithVictim">He turns to the nearest enemy only when the last one has fallen.</param>
public sealed record RobotHabit(
    RobotSteps Steps, bool HasBlows, IReadOnlyList<ButtonPress> Specials, float Pause = 0, bool StaysWithVictim = false)
{
    private const float Rhythm = 1.5f;

    public static RobotHabit OnlyBlows { get; } = new(RobotSteps.ComesNear, HasBlows: true, []);

    /// <summary>Every one there is: a new skill is found by its button.</summary>
    public static IReadOnlyList<RobotHabit> All { get; } =
    [
        .. from steps in Enum.GetValues<RobotSteps>()
        from habit in With(steps)
        from staysWithVictim in (bool[])[false, true]
        select habit with { StaysWithVictim = staysWithVictim },
    ];

    /// <summary>All buttons, as fast as it goes and in a rhythm that leaves more time for blows.</summary>
    public static IReadOnlyList<RobotHabit> Hammering(RobotSteps steps) =>
        [new(steps, HasBlows: true, RobotSpecials.All), new(steps, HasBlows: true, RobotSpecials.All, Rhythm)];

    public override string ToString()
    {
        IEnumerable<string> specials = Specials.Count == RobotSpecials.All.Count
            ? ["all skills"]
            : Specials.Select(press => $"{(press.IsHold ? "hold" : "tap")} {press.Family}");
        IEnumerable<string> parts = [$"{Steps}", .. When(StaysWithVictim, "one victim"), .. When(HasBlows, "blows"), .. specials];
        return string.Join(", ", parts) + (Pause > 0 ? " now and then" : "");

        static IEnumerable<string> When(bool isSo, string words) => isSo ? [words] : [];
    }

    private static IEnumerable<RobotHabit> With(RobotSteps steps) =>
    [
        .. Hammering(steps), new(steps, HasBlows: false, RobotSpecials.All), new(steps, HasBlows: true, []),
        new(steps, HasBlows: true, RobotSpecials.Held),
        .. from special in RobotSpecials.All
        from hasBlows in (bool[])[true, false]
        select new RobotHabit(steps, hasBlows, [special]),
    ];
}

public enum RobotSteps
{
    ComesNear,
    StandsStill,

    /// <summary>In circles, so that he meets no wall.</summary>
    RunsAway,

    /// <summary>Whenever he can, to one side and the other.</summary>
    DodgesAside,

    DodgesBack,
    DodgesThrough,
}
