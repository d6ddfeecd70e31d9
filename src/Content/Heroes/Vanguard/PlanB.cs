using Arena.Game.Skills.Heroes.Shooting;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class PlanB
{
    public static readonly SkillId Id = new("VanguardPlanB");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2100,
        OpenedBy = [CourtesyCall.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Plan B", "План Б"),
        About = new(
            "Every knight keeps a blunderbuss. Takes turns with Courtesy Call.",
            "У каждого рыцаря припрятан мушкетон. Чередуется с «Визитом вежливости»."),
        Icon = new Icon().Shade(Outline(3, -26, 4, -10, -4, -4, 4, -16, 26, -27, 24))
            .Main(Outline(1.5f, -16, -8, 14, -12, 28, -22, 29, 8, 15, 0, -13, 4)).Accent(Box(-4, -12, 6, 15, 1))
            .Ink(Ring(-3, 8, 5, 2.5f, 0, 180)),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model()) with { TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 4.5f)] },
    };

    private static EquipAndShootSkillModel Model() => new()
    {
        Key = "plan b",
        Cooldown = 7,
        BreakPriority = Priorities.HeavyBlow,
        IsRange = true,
        UsageRange = new(0, 10),
        SearchConfig = Searches.StandingTarget(10),
        WeaponForEquip = WeaponPresets.Blunderbuss,
        ShootCombo = new()
        {
            UseSingleAnimation = true,
            SingleAnimation = Play(Move.Blunderbuss),
            Attacks = [Heavy(Move.Blunderbuss, 26).Staggering(), Finisher(Move.Blunderbuss, 36)],
        },
        ProjectileName = Projectiles.Buckshot,
        ProjectileSpeed = 36,
        ProjectileRotateSpeed = 25,
    };
}
