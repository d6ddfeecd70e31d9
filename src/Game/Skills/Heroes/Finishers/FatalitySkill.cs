/*
 * Wraps a list of other skills and runs one of them per use. IsAvailable selects the finisher at
 * _skillIndex or the next available one, OnUse protects the hero and pays, and the sequence then
 * waits for that finisher to stop running. Closing the scope moves the index on, so the next use
 * begins with the following finisher.
 */
using Arena.Game.Combat.Senders;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>Runs finishers by turns, in an order that is shuffled once, and keeps the hero safe meanwhile.</summary>
public sealed class FatalitySkill : AbstractActiveSkill<FatalitySkillModel>
{
    private readonly List<ActiveSkillModel> _shuffleSkillModels;
    private IActiveSkill? _selectedFatality;
    private int _skillIndex;

    public FatalitySkill(IUnit unit, FatalitySkillModel data, IConfigProviderService configProvider) : base(unit, data, configProvider)
    {
        _shuffleSkillModels = [.. data.FatalityList];
        unit.World.Random.Shuffle(_shuffleSkillModels);
    }

    public override bool IsAvailable() => HasValidSkill();

    protected override void OnUse()
    {
        TryInitTarget(null);
        Scope.Hold(Unit, UnitAttributesUtility.Invulnerable);
        Scope.PassThroughUnits(Unit);
        Scope.OnClose(FatalityEnded);
        Unit.State.SpendAttackPower(ConfigProvider.Get<AttackPowerSettings>().AttackPowerForUltimate);
        StartSkillSequence();
    }

    /// <summary>An interruption leaves the finisher running.</summary>
    protected override IEnumerator SkillSequence()
    {
        // The local keeps this run on one finisher: a later IsAvailable call may select another,
        // and FatalityEnded clears the field.
        var fatality = _selectedFatality;
        fatality?.Use();
        while (fatality is { Status: SkillStatus.Running }) yield return null;
        fatality?.Reset();
        SkillComplete();
    }

    private bool HasValidSkill()
    {
        // Tries each model at most once, so an empty list gives false. On success the index stays
        // where it is, and a repeated check begins with the same finisher.
        for (var tried = 0; tried < _shuffleSkillModels.Count; tried++)
        {
            _selectedFatality = Unit.CombatManager.ActiveSkills.Get(_shuffleSkillModels[_skillIndex]);
            if (_selectedFatality.IsAvailable()) return true;
            MoveOn();
        }
        return false;
    }

    private void FatalityEnded()
    {
        _selectedFatality = null;
        MoveOn();
    }

    private void MoveOn() => _skillIndex = _skillIndex + 1 < _shuffleSkillModels.Count ? _skillIndex + 1 : 0;
}
