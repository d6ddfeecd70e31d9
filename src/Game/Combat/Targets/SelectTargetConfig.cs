using Arena.Game.Skills.Search;
using Arena.Game.Units.Conditions;

namespace Arena.Game.Combat.Targets;

public sealed class SelectTargetConfig
{
    /// <summary>Seconds between two looks around.</summary>
    public float TickRate { get; set; } = 0.05f;

    /// <summary>The first one that finds somebody decides.</summary>
    public List<SelectTargetConditionsConfig> Conditions { get; set; } = [];
}

/// <summary>Where to look while the unit is in a certain state.</summary>
public sealed class SelectTargetConditionsConfig
{
    public required IUnitCondition UnitCondition { get; set; }

    /// <summary>One after the other, until somebody is found.</summary>
    public List<SearchUnitConfig> SearchConfigs { get; set; } = [];
}
