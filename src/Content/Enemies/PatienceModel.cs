using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

/// <summary>Prevents a stun lock: the unit puts up with some combo blows in a row, and then does something about it.</summary>
internal abstract class PatienceModel : PassiveSkillModel
{
    public required int Blows { get; init; }

    /// <summary>How long a blow counts.</summary>
    public required float Seconds { get; init; }
}
