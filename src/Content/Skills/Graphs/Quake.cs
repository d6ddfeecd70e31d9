using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Units.Animation;
using static Arena.Content.Skills.Graphs.CommonSteps;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>The boss marks the floor around him and breaks it. He is slow to get up: who got out in time can strike back.</summary>
internal static class Quake
{
    public static ContextBasedSkillModel Model(string key, float damage, float radius, float cooldown) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        BreakPriority = Priorities.HeavyBlow,
        Cooldown = cooldown,
        UsageRange = new(0, 1.5f),
        SearchConfig = Searches.Somebody(10),
        Context = Graph(damage, radius),
    };

    private static SkillContext Graph(float damage, float radius)
    {
        var graph = new GraphBuilder("Quake");
        var target = graph.Variable<UnitSharedVariable>("Target");
        var mark = graph.Variable<PoolableEffectSharedVariable>("Mark");
        var duration = graph.Variable<FloatSharedVariable>("Duration");
        var centre = graph.Variable<Vector3SharedVariable>("Centre");
        var hit = Hits.Finisher(Move.Quake, damage).OnHero();

        return graph
            .OnStart(
                graph.Aim(target),
                graph.Play(Move.Quake, duration),
                DangerMark.Under(graph.Unit, radius, mark, follows: true),
                Meanwhile(
                    Await(AnimatorEventsConfig.CHECK_FOR_HIT),
                    DangerMark.Remove(mark),
                    Read(graph.Unit, $"{nameof(IUnit.Body)}/{nameof(IUnitBody.Position)}", centre),
                    graph.Show(FloorEffects.Quake, centre),
                    new ShakeCameraTaskNode { Unit = graph.Unit, ShakeFactor = 0.6f },
                    new SplashDamageTaskNode
                    {
                        Sender = graph.Unit, Damage = hit, ExplosionPoint = centre, Radius = radius - DangerMark.Mercy,
                    }),
                Pause(duration))
            .OnInterrupt(DangerMark.Remove(mark))
            .Build();
    }
}
