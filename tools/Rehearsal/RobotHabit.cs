using Arena.Game.Skills;

namespace Arena.Rehearsal;

/// <summary>Plays without thinking: always the same steps, always the same button.</summary>
/// <param name="Steps">What he does with his feet.</param>
/// <param name="Button">Pressed whenever its skill is ready. Without one all skills take turns.</param>
public sealed record RobotHabit(RobotSteps Steps, ButtonPress? Button)
{
    /// <summary>Every one there is: a new skill is found by its button.</summary>
    public static IReadOnlyList<RobotHabit> All { get; } =
    [
        .. from steps in Enum.GetValues<RobotSteps>()
        from button in (IEnumerable<ButtonPress?>)[null, ButtonPress.Tap(SkillFamilies.Attack), .. RobotSpecials.Specials]
        select new RobotHabit(steps, button),
    ];

    public bool IsBlow => Button is { Family: SkillFamilies.Attack, IsHold: false };

    public override string ToString() =>
        $"{Steps}, {(Button is null ? "all skills" : $"{(Button.IsHold ? "hold" : "tap")} {Button.Family}")}";
}

public enum RobotSteps
{
    ComesNear,
    StandsStill,

    /// <summary>In circles, so that he meets no wall.</summary>
    RunsAway,

    /// <summary>Whenever he can, to one side and the other.</summary>
    DodgesAside,
}
