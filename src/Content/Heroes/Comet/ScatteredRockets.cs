using Arena.Game.Skills.Heroes.Shooting;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class ScatteredRockets
{
    public static readonly SkillId Id = new("CometScatteredRockets");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 3500,
        OpenedBy = [FlareForDrama.Skill, Supernova.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Scattered Rockets", "Местами ракеты"),
        About = new(
            "Umbrellas will not help. Takes turns with Flare for Drama.",
            "Зонт не поможет. Чередуется с «Яркой личностью»."),
        Icon = new Icon().Main(new Shape().Move(0, -30).Bend(13, -18, 10, 12).Line(-10, 12).Bend(-13, -18, 0, -30).Close())
            .Flat(Outline(1, -10, 0, -20, 14, -10, 12), 0xF2596D).Flat(Outline(1, 10, 0, 20, 14, 10, 12), 0xF2596D)
            .Ink(Circle(0, -8, 4.5f)).Accent(Flame(0, 21, 0.9f).Turned(180, new(0, 21))),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model()) with { TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 5), new(1.3f, 5.7f), new(-1.2f, 5.6f)], Room = 1.15f, StillAt = 1.25f },
    };

    private static FlameStrikeSkillModel Model() => new()
    {
        Key = "scattered rockets",
        Cooldown = 6.8f,
        BreakPriority = Priorities.HeavyBlow,
        UsageRange = new(0, 12),
        SearchConfig = Searches.StandingTarget(12).ExceptThrown(),
        ShootAnimation = Play(Move.RocketVolley),
        ProjectileName = Projectiles.Rocket,
        ProjectileMovementConfig = new() { Speed = 14, TurnToTargetSpeed = 11 },
        SpreadRadius = 0.25f,
        SpreadDistance = 1,
        MoveToTargetDelay = 0.22f,
        // A rocket explodes as soon as it stops coming closer, so it must have turned by then.
        ProjectiveActivateDelay = 0.5f,
        DistanceToExplode = 0.4f,
        AttackRadius = new(0.8f, 2.2f),
        SplashRadius = 1.3f,
        MissleDamage = Heavy(Move.RocketVolley, 8).Showing(GadgetEffects.RocketBurst),
        ExplodeSound = Sfx.GunBoom,
    };
}
