using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Data;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Nodes.Shots;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Content.Skills.Graphs.CommonSteps;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>
/// The boss coughs burning coals out of his chimneys. Each comes down where the hero stood: whoever keeps moving is safe.
/// </summary>
internal static class CoalRain
{
    private const float Radius = 1.6f;
    private const float Height = 12;
    private const float BurstHeight = 0.3f;

    /// <summary>A projectile loses some frames at its start, and where it meets a body.</summary>
    private const float FallTime = DangerMark.Seconds - 0.06f;

    public static ContextBasedSkillModel Model(string key, float damage, int coals, float cooldown) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        BreakPriority = Priorities.HeavyBlow,
        Cooldown = cooldown,
        IsRange = true,
        UsageRange = new(0, 14),
        SearchConfig = Searches.Somebody(16),
        Context = Graph(damage, coals),
    };

    private static SkillContext Graph(float damage, int coals)
    {
        var graph = new GraphBuilder("Coal rain");
        var target = graph.Variable<UnitSharedVariable>("Target");
        var coal = graph.Variable<IntSharedVariable>("Coal");
        var (ground, sky) = (graph.Variable<Vector3SharedVariable>("Ground"), graph.Variable<Vector3SharedVariable>("Sky"));
        var chimney = graph.Variable<Vector3SharedVariable>("Chimney");

        var coughUp = Chain(
            new UnitParametersTaskNode { Unit = graph.Unit, Bone = Bone.Head, BonePosition = chimney },
            graph.Show(ShotEffects.Belch, chimney),
            new LaunchProjectileTaskNode
            {
                ProjectileName = Projectiles.Coal, ProjectileLifetime = 0.6f, Damage = new DamageObject(),
            }.Flying(
                At(chimney),
                new RandomPointProvider { Radius = 0.15f }.Wire(PositionPorts.SourcePoint, At(Vector3.UnitY)),
                new ForwardProjectileMovementGeneratorTaskNode { MovementSpeed = 18 }));

        var bringDown = Chain(
            DangerMark.Under(target, Radius),
            new UnitParametersTaskNode { Unit = target, Bone = Bone.Hips, BonePosition = ground },
            new SetValueTaskNode { Source = ground, Output = sky },
            Write(ground, nameof(Vector3.Y), new FloatSharedVariable(0)),
            Write(sky, nameof(Vector3.Y), new FloatSharedVariable(Height + BurstHeight)),
            new LaunchProjectileTaskNode
            {
                ProjectileName = Projectiles.Coal,
                ProjectileLifetime = 2 * DangerMark.Seconds,
                DestroyOnHit = true,
                ReceiveDamage = true,
                Damage = Hits.Blast(damage, 2 * Radius).Sounding(Sfx.GunBoom).OnHero(),
                EnableSpalash = true,
                ExplosionTriggerDistance = BurstHeight,
                DisableDistanceControlledExplosion = true,
                SplashRadius = Radius - DangerMark.Mercy,
                ExplosionEffect = ShotEffects.Explosion.Name,
            }.Flying(
                At(sky),
                At(-Vector3.UnitY),
                new ToPointProjectileMovementGeneratorTaskNode { MovementSpeed = Height / FallTime }
                    .Wire(PositionPorts.TargetPoint, At(ground))));

        return graph.OnStart(
            graph.Aim(target),
            Repeat(coals, coal,
                graph.Face(target),
                graph.Play(Move.Belch),
                Pause(BossMoves.BelchTime),
                coughUp,
                If(new CompareIsNullTaskNode { Value = target, Not = true }, bringDown),
                Pause(0.43f)),
            Pause(0.5f)).Build();
    }
}
