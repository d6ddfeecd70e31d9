using System.Collections;
using Arena.Engine.Routines;
using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Routines;
using Arena.Game.Foundation.Values;
using Arena.Game.Units;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Attributes;

namespace Arena.Game.Skills.Passive;

public sealed class UnitStagesModel : PassiveSkillModel
{
    /// <summary>The first one whose band holds the unit's health counts.</summary>
    public IReadOnlyList<UnitStage> Stages { get; set; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit) => new UnitStagesSkill(unit, this);
}
