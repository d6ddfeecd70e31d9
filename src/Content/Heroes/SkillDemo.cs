namespace Arena.Content.Heroes;

/// <summary>The scene in which a skill shows what it does, for films and tests. The hero has full attack power in it.</summary>
public sealed record SkillDemo
{
    /// <summary>Where enemies stand, in metres to the hero's right and ahead of him.</summary>
    public IReadOnlyList<Vector2> Enemies { get; init; } = [new(0, 2)];

    public EnemyDefinition Enemy { get; init; } = Thug.First;

    /// <summary>The first enemy strikes again and again, for skills that answer blows.</summary>
    public bool EnemyStrikes { get; init; }

    /// <summary>Other skills that the hero must own for it.</summary>
    public IReadOnlyList<SkillDefinition> Needs { get; init; } = [];

    /// <summary>In place of the skill's own buttons.</summary>
    public IReadOnlyList<ButtonPress>? Inputs { get; init; }

    /// <summary>From the first press until there is nothing more to see.</summary>
    public float Seconds { get; init; } = 3;

    /// <summary>Above 1 the camera stays further back, for effects that are larger than the fighters.</summary>
    public float Room { get; init; } = 1;

    /// <summary>Seconds from the first press to the moment that the skill's still shows. Without it, that is the last blow.</summary>
    public float? StillAt { get; init; }
}
