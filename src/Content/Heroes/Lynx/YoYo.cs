using Arena.Game.Skills.Heroes.Webs.Throws;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class YoYo
{
    public static readonly SkillId Id = new("LynxYoYo");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 300,
        OpenedBy = [ReelIn.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Human Yo-Yo", "Живое йо-йо"),
        About = new(
            "Whirl a nearby enemy around and let go. If he is armed, his weapon flies first.",
            "Раскрути ближнего врага и отпусти. Если он вооружён, первым полетит оружие."),
        Icon = new Icon().Shade(Line(12, -30, 6, -6, 4)).Main(Circle(0, 8, 20)).Accent(Circle(0, 8, 10)).Ink(Circle(0, 8, 3.5f)),
        Abilities = () => [.. LynxLaunchers.OnTheLine(EnemyThrow(), WeaponThrow()), WebSkills.Sweeping(Id)],
        Demo = new() { Enemies = [new(0, 3), new(0.5f, 6.5f)], Seconds = 3.4f, StillAt = 1 },
    };

    internal static WebThrowSkillModel EnemyThrow()
    {
        var model = WebSkills.Throw("yo-yo", damage: 34, splashSize: 2.6f);
        model.SearchConfig = VictimSearches.Movable(nearest: 0, farthest: 4.5f);
        return model;
    }

    /// <summary>With nobody nearer, the weapon goes back to its owner.</summary>
    internal static WebThrowSkillModel WeaponThrow()
    {
        var model = WebSkills.Throw("confiscation", damage: 42, splashSize: 1.8f);
        model.ThrowTargetType = WebThrowSkillModel.ThrowTarget.Weapon;
        model.SearchConfig = VictimSearches.Standing(LynxLaunchers.LineLength);
        model.ValidTargetDistance = new(-1, LynxLaunchers.LineLength); // below 0 when the bodies touch
        model.ThrowHeightCurve = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));
        model.FallSplashDamage.Sounding(Sfx.HitMetal);
        model.KnockOffLayerMask = default; // the weapon would fly over an owner who lies on the floor
        return model;
    }
}
