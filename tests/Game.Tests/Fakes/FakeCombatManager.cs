/*
 * Records damage taken, damage sent and reactions started, without changing any health. A test
 * chooses which units are in reach; a send without explicit targets goes to those and returns
 * them.
 */
using Arena.Game.Combat;
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Senders;
using Arena.Game.Skills.Passive;

namespace Arena.Game.Tests.Fakes;

/// <summary>Notes hits instead of dealing them. Its managers are whatever a test puts in.</summary>
public sealed class FakeCombatManager : Component, ICombatManager
{
    /// <summary>
    /// This and the other managers are null until a test sets them or calls the build method, so
    /// code that needs one must run after that.
    /// </summary>
    public IActiveSkillsManager ActiveSkills { get; set; } = null!;
    public IPassiveSkillsManager PassiveSkills { get; set; } = null!;
    public IUnitReactionManager ReactionManager { get; set; } = null!;
    public ICounterReactionsManager CounterReactions { get; set; } = null!;
    public ISkillTaskManager SkillTaskManager { get; set; } = null!;
    public List<IUnit> Enemies { get; } = [];
    public IReadOnlyList<IUnit> EnemyAround => Enemies;

    public List<DamageObject> Taken { get; } = [];
    /// <summary>
    /// Keeps the target list it was given and not a copy, so later changes to that list show up
    /// here.
    /// </summary>
    public List<(DamageObject Damage, IReadOnlyList<IUnit> Targets)> Sent { get; } = [];
    public List<UnitReactionData> Reactions { get; } = [];

    /// <summary>Whom the next hits find.</summary>
    public IReadOnlyList<IUnit> InReach { get; set; } = [];

    public void SetDamageHandler(UnitDamageHandler receiver)
    {
    }

    public void SetDamageSender(UnitDamageSender sender)
    {
    }

    /// <summary>
    /// Assigns the five managers in one go; the tuples must keep the same order on both sides.
    /// </summary>
    public void Build(
        IUnitReactionManager reactionManager, IActiveSkillsManager activeSkills, IPassiveSkillsManager passiveSkills,
        ICounterReactionsManager counterReactions, ISkillTaskManager taskManager) =>
        (ReactionManager, ActiveSkills, PassiveSkills, CounterReactions, SkillTaskManager) =
        (reactionManager, activeSkills, passiveSkills, counterReactions, taskManager);

    public void Initialize()
    {
    }

    public void TakeHit(DamageObject receivedDamage) => Taken.Add(receivedDamage);
    public void SendDamage(DamageObject damage, IReadOnlyList<IUnit> units) => Sent.Add((damage, units));
    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg) => TrySendDamage(dmg, default);

    /// <summary>
    /// Ignores the position, so both overloads find the same units. The send is recorded even if
    /// nobody is in reach, with an empty list of targets.
    /// </summary>
    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg, Vector3 position)
    {
        SendDamage(dmg, InReach);
        return InReach;
    }

    public void TellMissed(DamageObject damage, Vector3 place)
    {
    }

    /// <summary>
    /// Agrees whatever the priority, so a test can't see a refusal here.
    /// </summary>
    public bool CanInterrupt(int priority) => true;
    public void StartReactions(params UnitReactionData[] reactionsData) => Reactions.AddRange(reactionsData);
}
