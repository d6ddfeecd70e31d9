using Arena.Game.Skills.Heroes.Webs.Throws;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class HammerThrow
{
    public static readonly SkillId Id = new("TitanHammerThrow");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2600,
        OpenedBy = [LiftOutOfOrder.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Hammer Throw", "Метание молота"),
        About = new(
            "Swing a nearby enemy through his friends and let go. Personal best.",
            "Раскрути ближнего врага, сшиби им остальных и отпусти. Личный рекорд."),
        Icon = new Icon().Shade(Line(-22, 26, 8, -6, 8)).Main(Outline(2, -8, -22, 6, -30, 29, -3, 17, 8)),
        Abilities = () => [.. WebSkills.OnHold(Model(), WebEffects.Knot), WebSkills.Sweeping(Id)],
        Demo = new() { Enemies = [new(0, 2.4f), new(-0.4f, -2.6f), new(0.4f, 5.4f)], Seconds = 3.8f, StillAt = 2.1f },
    };

    /// <summary>For enemies nearby. Without one, and while it cools down, the button is left to the lift.</summary>
    private static WebThrowSkillModel Model()
    {
        var model = WebSkills.Throw("hammer throw", damage: 64, splashSize: 3.6f);
        model.SearchConfig = VictimSearches.Movable(nearest: 0, farthest: 4.5f);
        model.Cooldown = 7;
        model.BreakPriority = Priorities.Leap;
        model.MinRotation = 780;
        model.RotateDistance = 3;
        model.ThrowDistance = 9;
        model.ValidTargetDistance = new(4, 14);
        model.KnockOffDamage.Data.Damage = 16;
        return model;
    }
}
