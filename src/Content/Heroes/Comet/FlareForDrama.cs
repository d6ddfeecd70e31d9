using Arena.Game.Skills.Heroes.Shooting;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class FlareForDrama
{
    public static readonly SkillId Id = new("CometFlareForDrama");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2200,
        OpenedBy = [Afterburner.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Flare for Drama", "Яркая личность"),
        About = new(
            "Fire a flare in style. Takes turns with Scattered Rockets.",
            "Выхвати ракетницу и пальни. Чередуется с «Местами ракеты»."),
        Icon = new Icon().Flat(Outline(2, -27, -10, 12, -14, 13, 0, -8, 3, -12, 24, -24, 22, -20, 3, -27, 2), 0xF58A3C)
            .Ink(Ring(-4, 5, 5, 2.5f, 0, 180)).Accent(Star(22, -9, 11, 8, 0.5f)),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model()) with { TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 5)], StillAt = 0.67f },
    };

    private static EquipAndShootSkillModel Model() => new()
    {
        Key = "flare for drama",
        Cooldown = 7,
        BreakPriority = Priorities.HeavyBlow,
        IsRange = true,
        UsageRange = new(0, 13),
        SearchConfig = Searches.StandingTarget(13),
        WeaponForEquip = WeaponPresets.FlareGun,
        ShootCombo = new()
        {
            UseSingleAnimation = true,
            SingleAnimation = Play(Move.FlareGun),
            Attacks = [Flare(), Flare(), Finisher(Move.FlareGun, 28).Showing(GadgetEffects.FlareHit).Sounding(Sfx.GunBoom)],
        },
        SpreadRadius = 0.5f,
        SpreadDistance = 5,
        ProjectileName = Projectiles.Flare,
        ProjectileSpeed = 22,
        ProjectileRotateSpeed = 22,
    };

    private static DamageObject Flare() => Light(Move.FlareGun, 14).Showing(GadgetEffects.FlareHit).Staggering();
}
