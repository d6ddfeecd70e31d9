using Arena.Game.Skills.Heroes.Webs;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class Clothesline
{
    public static readonly SkillId Id = new("LynxClothesline");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 550,
        OpenedBy = [Pounce.Skill],
        Buttons = [Hold(Controls.Power)],
        Name = new("Clothesline", "Бельевая верёвка"),
        About = new("Swing across the arena and take everybody down with the washing.", "Пролети над ареной и сними всех вместе с бельём."),
        Icon = new Icon().Shade(Line(-30, -22, 30, -14, 5))
            .Main(Outline(2, -18, -15, -8, -15, 0, -9, 8, -13, 17, -12, 27, 0, 18, 7, 15, 4, 15, 26, -15, 26, -15, 2, -19, 5, -27, -3)),
        Abilities = () => [Ability.Hold(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0, 2.8f), new(0.8f, 3.8f), new(-0.8f, 4.8f)], Seconds = 2.6f, StillAt = 0.68f },
    };

    private static WebSwingSkillModel Model()
    {
        var boots = Finisher(Move.WebSwing, 34).Sounding(Sfx.HitKick);
        boots.Collider = new(Size: 2, Height: 1, ForwardOffset: -0.3f);
        return new()
        {
            Key = "clothesline",
            Cooldown = 10,
            BreakPriority = Priorities.Leap,
            SearchConfig = Searches.StandingTarget(7),
            SwingTrigger = boots.AttackTrigger,
            LandAnimation = Play(Move.SwingLand),
            SkillDurationScale = 1,
            WebConstraintOffset = new(2.8f, 7),
            DamageObject = boots,
        };
    }
}
