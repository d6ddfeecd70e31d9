using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>A skill that can take over an enemy together with the rope that holds him.</summary>
public interface IWebSkill
{
    IUnit? SelectedEnemy { get; }

    /// <summary>Starts the skill. The rope is its own from here on.</summary>
    void Use(IUnit targetUnit, IWebRenderer? webRope);

    /// <summary>Whom the next test of availability is about.</summary>
    void SetTarget(IUnit? targetUnit);
}
