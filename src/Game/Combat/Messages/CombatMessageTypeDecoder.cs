using Arena.Game.Combat.CounterReactions;

namespace Arena.Game.Combat.Messages;

/// <summary>Reads from the marks of a hit what it is called. The first entry that fits counts; without one it is plain damage.</summary>
public sealed class CombatMessageTypeDecoder
{
    public List<CombatMessageTypeCondition> Decoders { get; set; } = [];

    public CombatMessageType GetMessageType(IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit)
    {
        foreach (var decoder in Decoders)
            if (decoder.Condition.CanRun(unit, damageAttributes))
                return decoder.MessageType;
        return CombatMessageType.Damage;
    }
}

public sealed record CombatMessageTypeCondition(CombatMessageType MessageType, CounterReactionLaunchCondition Condition);
