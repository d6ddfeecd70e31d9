using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

/// <summary>
/// Everything about one kind of enemy. His preset, stats, phrases and place in the random pool are derived from it.
/// A variant is made with <c>with</c>.
/// </summary>
public sealed record EnemyDefinition
{
    /// <summary>Its name is the enemy's id.</summary>
    public required FigureSpec Figure { get; init; }

    public required Phrase Name { get; init; }

    public required Physique Physique { get; init; }

    /// <summary>Which random places of a wave he may take.</summary>
    public required EnemyType Type { get; init; }

    /// <summary>In the first level. It grows along the campaign.</summary>
    public required float Health { get; init; }

    /// <summary>Multiplies the damage of his skills. It grows too.</summary>
    public required float Damage { get; init; }

    /// <summary>In his hand from the start.</summary>
    public required WeaponPreset? Weapon { get; init; }

    /// <summary>He uses the first attack that is available.</summary>
    public required Func<IReadOnlyList<ActiveSkillModel>> Skills { get; init; }

    public Func<IReadOnlyList<PassiveSkillModel>> Passives { get; init; } = () => [];

    /// <summary>A boss goes through these as his health falls.</summary>
    public Func<IReadOnlyList<UnitStage>> Stages { get; init; } = () => [];

    /// <summary>What a beaten boss says when his loot is shared out.</summary>
    public Phrase? Grumble { get; init; }

    public required EnemyAI AI { get; init; }

    /// <summary>Random places of waves may draw him once this level is won: 0 from the start, null never.</summary>
    public required int? DrawnAfterLevel { get; init; }

    /// <summary>Or before that, as soon as the player learns a skill that provokes him.</summary>
    public Func<SkillDefinition, bool> IsProvokedBy { get; init; } = _ => false;

    public UnitId Id => new(Figure.Name);

    public override string ToString() => Figure.Name;
}
