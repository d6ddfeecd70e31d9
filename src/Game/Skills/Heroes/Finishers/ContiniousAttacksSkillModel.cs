using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Finishers;

public sealed class ContiniousAttacksSkillModel : ActiveSkillModel
{
    public required ComboModel Combo { get; set; }

    /// <summary>With a wider gap between the bodies the hero dashes, otherwise he slides.</summary>
    public float DashMinimalDistance { get; set; }

    /// <summary>Without one he always slides.</summary>
    public DashConfig? Dash { get; set; }

    /// <summary>From the hero's middle to the victim's body, after a slide.</summary>
    public float SlideOffset { get; set; }

    public float SlideDuration { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<ContiniousAttacksSkill>(unit, this);
}
