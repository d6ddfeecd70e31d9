using Arena.Game.Skills.Heroes.Webs;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class BallOfYarn
{
    public static readonly SkillId Id = new("LynxBallOfYarn");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 800,
        OpenedBy = [Chandelier.Skill],
        Buttons = [Hold(SkillFamilies.Attack)],
        Name = new("Ball of Yarn", "Клубок"),
        About = new(
            "Wrap a distant enemy up for later. He keeps for a few seconds.",
            "Замотай далёкого врага про запас. Хранится несколько секунд."),
        Icon = new Icon().Shade(Line(4, 20, 29, 26, 4)).Main(Circle(-3, -2, 24))
            .Ink(Line(-20, -14, 10, 14, 2.5f)).Ink(Line(-11, -21, 17, 6, 2.5f)).Ink(Line(-23, 4, -12, -6, 2.5f))
            .Ink(Line(-16, 14, -4, 1, 2.5f)),
        Abilities = () => [Ability.Hold(SkillFamilies.Attack, Model())],
        Demo = new() { Enemies = [new(0, 5.5f)], Seconds = 2.4f, StillAt = 1.2f },
    };

    /// <summary>
    /// Without a cooldown, which would block the combo too. Never with anybody in the combo's reach: a slow click must not cost a blow.
    /// </summary>
    private static WebShootSkillModel Model() => new()
    {
        Key = "ball of yarn",
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = VictimSearches.Distant(nearest: 4, farthest: 14).Without(UnitAttributesUtility.Stunned),
        ShootAnimation = Play(Move.WebShoot),
        Shoots =
        [
            new()
            {
                EventName = WEB_SPAWN,
                SpawnAnchor = new(Bone.RightHand),
                SpawnSound = Sfx.AirWeapon,
                ProjectileKey = Projectiles.WebBall,
                ProjectileSpeed = 22,
                ProjectileRotationSpeed = 14,
                Damage = WebSkills.Splat(10, Outcomes.Cocoon(7), UsualFocus),
            },
        ],
    };
}
