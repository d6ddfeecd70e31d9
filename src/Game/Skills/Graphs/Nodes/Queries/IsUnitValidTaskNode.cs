/*
 * Tests one target with the scanner that a search config supplies, by offering it as the only
 * candidate and checking that something comes back.
 */
using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.Graphs.Nodes.Queries;

/// <summary>Whether the target is inside the volume of a search.</summary>
[NodeInfo("Unit/IsValid", "Подходит ли цель под условия")]
public sealed class IsUnitValidTaskNode : ConditionTaskNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable? Target;
    [Shared] public SearchUnitConfigSharedVariable SearchConfig = new();

    /// <summary>
    /// Keeps the scanner with the config that it was built from, and the one-element array for
    /// reuse; all three are replaced when the config changes.
    /// </summary>
    private (SearchUnitConfig? Config, IVolumeScanner Scanner, IUnit[] Candidate) _kept;

    public override bool ConditionResult()
    {
        // A missing input or a target that is not alive fails before a scanner is built.
        if (Unit.Value is not { } unit || Target?.Value is not { } target || !target.IsAlive() || SearchConfig.Value is not { } config)
            return false;
        if (_kept.Config != config) _kept = (config, config.GetScanner(Launcher.ConfigProvider!.Get<TargetsSearchConfig>()), new IUnit[1]);
        _kept.Candidate[0] = target;
        return _kept.Scanner.GetTargets(unit, _kept.Candidate).Count > 0;
    }
}
