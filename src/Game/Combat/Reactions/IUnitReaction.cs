namespace Arena.Game.Combat.Reactions;

/// <summary>Something that a unit goes through: a flinch, a fall, a stun. One object serves all its plays.</summary>
public interface IUnitReaction
{
    SkillStatus Status { get; }

    /// <summary>It decides by itself when a dying unit dies.</summary>
    bool HasDeathValidator { get; }

    event Action<SkillStatus>? SetState;

    /// <summary>Does nothing for null.</summary>
    void Begin(UnitReactionData? data);

    void Interrupt();
    void HideProcess();

    /// <summary>Prepares what takes long, before a fight.</summary>
    void PreInitialize(UnitReactionData data);
}
