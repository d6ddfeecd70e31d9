namespace Arena.Game.Levels.Research;

/// <summary>When further kinds of enemies begin to come.</summary>
public sealed class NewEnemiesConditionsDatabase : AuthoredAsset
{
    public IReadOnlyList<LevelCondition> LevelConditions { get; set; } = [];
    public IReadOnlyList<SkillCondition> SkillConditions { get; set; } = [];
}

/// <summary>After this level was won.</summary>
public sealed record LevelCondition(int LevelNumber, params IReadOnlyList<UnitPreset> NewUnits);

/// <summary>As soon as the player has this skill at this level.</summary>
public sealed record SkillCondition(SkillId SkillId, int SkillLevel, params IReadOnlyList<UnitPreset> NewUnits);
