/*
 * Splits a finisher into a check and a delayed start, which share _preparedFatality. IsAvailable
 * picks the finisher, OnUse takes over its target, and the sequence lets one frame pass before
 * OnSkillComplete pays and starts it. A use therefore relies on an IsAvailable call just before
 * it.
 */
using Arena.Game.Combat.Senders;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>Takes the price of a finisher in attack power, and starts it a frame later.</summary>
public sealed class FatalityLauncher(IUnit unit, FatalityLauncherModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<FatalityLauncherModel>(unit, data, configProvider)
{
    private readonly int _attackPowerForUltimate = configProvider.Get<AttackPowerSettings>().AttackPowerForUltimate;
    private IActiveSkill? _preparedFatality;

    public override bool IsAvailable() => Unit.State.AttackPower.Value >= _attackPowerForUltimate && TryPrepareFatality();

    protected override void OnUse()
    {
        Target = _preparedFatality?.Target;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return null;
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        Unit.State.SpendAttackPower(_attackPowerForUltimate);
        _preparedFatality?.Use();
    }

    private bool TryPrepareFatality()
    {
        // Cleared first, so that a failed search leaves no finisher from an earlier check. With
        // models A, B and C of which A and C are available, C overwrites A.
        _preparedFatality = null;
        foreach (var model in Data.Fatality)
            if (Unit.CombatManager.ActiveSkills.Get(model) is var skill && skill.IsAvailable())
                _preparedFatality = skill;
        return _preparedFatality is not null;
    }
}
