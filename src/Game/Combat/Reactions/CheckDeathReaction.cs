namespace Arena.Game.Combat.Reactions;

/// <summary>Gives the skill that killed the unit a moment to end.</summary>
public sealed class CheckDeathReaction(IUnit unit) : UnitReaction<CheckDeathReactionData>(unit)
{
    protected override bool ValidatesDeath => true;

    protected override void Start()
    {
        var killingSkill = Unit.Stats.LastHit?.Damage.TemporaryData.Skill;
        if (killingSkill is { Status: SkillStatus.Running })
        {
            CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.CheckDelay, DieAfterSkill));
            return;
        }

        // As long as the reaction runs, no request is heard.
        Complete();
        if (killingSkill is null) Unit.DeathHandler.Death();
        else Unit.DeathHandler.RequestDeath(waitForSkillComplete: false);
    }

    private void DieAfterSkill()
    {
        Complete();
        Unit.DeathHandler.RequestDeath(waitForSkillComplete: true);
    }
}
