using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

/// <summary>When he has had enough, the unit is unshakable for long enough to strike back.</summary>
internal sealed class PoiseModel : PatienceModel
{
    public override IPassiveSkill CreateSkill(IUnit unit) => new PoiseSkill(unit, this);
}
