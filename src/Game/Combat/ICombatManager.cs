using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Senders;
using Arena.Game.Skills.Passive;

namespace Arena.Game.Combat;

/// <summary>Sends a unit's hits, takes those of others, and holds whatever the unit fights with.</summary>
public interface ICombatManager
{
    IActiveSkillsManager ActiveSkills { get; }
    IPassiveSkillsManager PassiveSkills { get; }
    IUnitReactionManager ReactionManager { get; }
    ICounterReactionsManager CounterReactions { get; }
    ISkillTaskManager SkillTaskManager { get; }

    /// <summary>Whom the unit fights. Ask anew each time and keep nothing of it.</summary>
    IReadOnlyList<IUnit> EnemyAround { get; }

    void SetDamageHandler(UnitDamageHandler receiver);
    void SetDamageSender(UnitDamageSender sender);

    void Build(
        IUnitReactionManager reactionManager, IActiveSkillsManager activeSkills, IPassiveSkillsManager passiveSkills,
        ICounterReactionsManager counterReactions, ISkillTaskManager taskManager);

    void Initialize();

    /// <summary>A hit reaches the unit. The attacker's own side plays no part any more.</summary>
    void TakeHit(DamageObject receivedDamage);

    /// <summary>For targets that somebody else has found.</summary>
    void SendDamage(DamageObject damage, IReadOnlyList<IUnit> units);

    /// <summary>Hits who stands in the damage's cube before the unit. Returns the units that were hit; none is a miss.</summary>
    IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg);

    IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg, Vector3 position);

    /// <summary>For attacks that look for their targets themselves and have found none. Lets the unit's enemies know.</summary>
    /// <param name="damage">What the attack would have done.</param>
    /// <param name="place">Where the blow came from, or something burst.</param>
    void TellMissed(DamageObject damage, Vector3 place);

    /// <summary>Interrupts the running skill if a hit of this priority may do so. True when no skill is in the way.</summary>
    bool CanInterrupt(int priority);

    /// <summary>One after the other, in place of those that wait.</summary>
    void StartReactions(params UnitReactionData[] reactionsData);
}
