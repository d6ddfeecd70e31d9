using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

/// <summary>Prevents a stun lock: after some combo blows in a row the unit is unshakable for long enough to strike back.</summary>
internal sealed class PoiseModel : PassiveSkillModel
{
    public required int Blows { get; init; }

    /// <summary>How long he is unshakable, and how long a blow counts towards the next time.</summary>
    public required float Seconds { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit) => new PoiseSkill(unit, this);
}
