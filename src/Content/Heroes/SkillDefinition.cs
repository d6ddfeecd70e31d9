namespace Arena.Content.Heroes;

/// <summary>One skill on sale: its entry on the skills screen, and what it gives the hero in a battle.</summary>
public sealed class SkillDefinition
{
    /// <summary>Saved games hold it, so it never changes.</summary>
    public required SkillId Id { get; init; }

    public required int Price { get; init; }

    /// <summary>Its parents, one column before it in the tree. The root has none.</summary>
    public required IReadOnlyList<SkillDefinition> OpenedBy { get; init; }

    /// <summary>What the skills screen tells the player to press. Empty for a skill that works by itself.</summary>
    public required IReadOnlyList<ButtonPress> Buttons { get; init; }

    public required Phrase Name { get; init; }

    /// <summary>One sentence on what the skill does, and mostly one that doesn't help at all.</summary>
    public required Phrase About { get; init; }

    public required Icon Icon { get; init; }

    /// <summary>
    /// A function, so that skills may name each other's models. Several skills may give the same model, such as a launcher:
    /// models of one class with the same key are one skill of the unit.
    /// </summary>
    public required Func<IReadOnlyList<Ability>> Abilities { get; init; }

    public SkillDemo Demo { get; init; } = new();

    /// <summary>For a skill that deserves a camera of its own.</summary>
    public CutIn? CutIn { get; init; }

    public bool IsPassive => Buttons.Count == 0;

    public string IconName => $"Skill.{Id}";

    public string PreviewName => $"Preview.{Id}";

    /// <summary>What to press, in this order, to show the skill.</summary>
    public IReadOnlyList<ButtonPress> DemoInputs =>
        Demo.Inputs ?? (IsPassive ? [ButtonPress.Tap(SkillFamilies.Attack, 3)] : Buttons);

    public override string ToString() => $"{Id}";
}
