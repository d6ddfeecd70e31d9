using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

/// <summary>Settings of a search along the unit's facing. No skill reads them at present.</summary>
public sealed class UnitFindConfig : AuthoredAsset
{
    public float RequiredEnergy { get; set; }
    public int MinCount { get; set; }
    public int MaxCount { get; set; }
    public IUnitCondition? UnitConditions { get; set; }
    public Vector2 SideRange { get; set; }
    public float ForwardBeginDistance { get; set; }
    public float ForwardDistance { get; set; }
    public bool SearchBackward { get; set; }
    public bool MustBeUnitBackward { get; set; }
    public bool AllowUnitsBetweenTarget { get; set; }
    public List<AbstractUnitSelectorCondition> Conditions { get; set; } = [];
}
