using Arena.Game.Skills.Search;

namespace Arena.Game.Combat.Targets;

/// <summary>Marks whom the unit would hit, or is hitting.</summary>
public sealed class SelectTargetComponent : UnitComponent
{
    private readonly List<Look> _looks = [];
    private ITargetSelector _targetSelector = null!;
    private IUnitSearcherFactory _searchers = null!;
    private CoroutineContainer? _checkLoop;
    private SelectableUnit? _target;

    public SelectTargetConfig Config { get; set; } = new();

    public void Construct(ITargetSelector targetSelector, IUnitSearcherFactory searchers) =>
        (_targetSelector, _searchers) = (targetSelector, searchers);

    protected override void OnEnabled()
    {
        _looks.Clear();
        foreach (var conditions in Config.Conditions)
            _looks.Add(new(conditions, conditions.SearchConfigs.ConvertAll(search => _searchers.Create(Unit, search))));
        _checkLoop ??= new(World);
        _checkLoop.Start(KeepLooking());
    }

    protected override void OnDisabled()
    {
        _checkLoop?.Stop();
        _targetSelector.Reset();
    }

    private IEnumerator KeepLooking()
    {
        var pause = Wait.Seconds(Config.TickRate);
        while (true)
        {
            var target = FindTarget();
            if (!target.IsAlive()) _target = null;
            else if (_target?.Unit != target) _target = new(target);
            _targetSelector.SetTarget(_target);
            yield return pause;
        }
    }

    private IUnit? FindTarget() =>
        Unit.CombatManager.ActiveSkills.ActiveSkill is { } skill ? (skill.Target as UnitSkillTarget)?.Unit : Search();

    private IUnit? Search()
    {
        foreach (var look in _looks)
        {
            if (!look.Conditions.UnitCondition.IsPassed(Unit)) continue;
            foreach (var searcher in look.Searchers)
                if (searcher.GetUnits() is [var best, ..])
                    return best;
        }

        return null;
    }

    private sealed record Look(SelectTargetConditionsConfig Conditions, List<IUnitSearcher> Searchers);
}
