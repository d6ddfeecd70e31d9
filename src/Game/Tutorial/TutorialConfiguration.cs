namespace Arena.Game.Tutorial;

public enum TutorialTargetObjectTag
{
    None = 0,
    HeroesButton = 1,
    HeroLevelUpButton = 2,
    SkillLevelUpButton = 3,
    SkillSlot = 4,
    HeroesScreen = 5,
    SkillDetailsView = 6,
    MainScreen = 7,
    HeroSlot = 8,
    HeroesScreenBackButton = 9,
}

/// <summary>The side of its target on which the arrow sits.</summary>
public enum TutorialArrowPosition
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
    TopLeft = 4,
    TopRight = 5,
    BottomLeft = 6,
    BottomRight = 7,
}

public sealed class TutorialConfiguration : AuthoredAsset
{
    /// <summary>The first incomplete one whose activation conditions hold is the active one.</summary>
    public IReadOnlyList<TutorialSequence> TutorialSequences { get; init; } = [];
}

public sealed class TutorialSequence
{
    /// <summary>Is stored in the saved game once the sequence is complete.</summary>
    public required string Name { get; init; }

    public IReadOnlyList<ITutorialCondition> ActivationConditions { get; init; } = [];

    /// <summary>Checked whether the sequence is active or not. Without any it is complete from the start.</summary>
    public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

    /// <summary>The last one that is activated and not complete is shown.</summary>
    public List<TutorialStep> Steps { get; init; } = [];
}

public sealed class TutorialStep
{
    public IReadOnlyList<ITutorialCondition> ActivationConditions { get; init; } = [];

    /// <summary>Without any the step is never shown.</summary>
    public IReadOnlyList<ITutorialCondition> CompletionConditions { get; init; } = [];

    public TutorialTargetObjectTag HighlightObject { get; init; }
    public TutorialArrowPosition ArrowPosition { get; init; }
}
