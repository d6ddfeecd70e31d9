using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Movement;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>An enemy crouches, marks the hero and leaps at him. Running does not shake him off; an evade, a leap or a blow does.</summary>
internal static class FlyingKick
{
    public const float Crouch = 0.55f;
    public const float Flight = DangerMark.Seconds - Crouch;

    public static ContextBasedSkillModel Model(float damage) => new()
    {
        Key = "flying kick",
        SkillFamily = SkillFamilies.Attack,
        BreakPriority = Priorities.Blow,
        Cooldown = 9,
        UsageRange = new(2.5f, 6.5f),
        SearchConfig = Searches.SomebodyInSight(3, 8, halfAngle: 180),
        Context = Graph(damage, isTaunting: false),
    };

    /// <summary>
    /// For others than acrobats: they leap only at a hero who keeps away and strikes nobody, one at a time, and tell him what they think of
    /// that. Whoever runs in circles while his skills cool down would win otherwise.
    /// </summary>
    public static ContextBasedSkillModel AtRunaway()
    {
        const float nearest = 1.3f, damage = 28;
        var model = Model(damage);
        model.Key = "catch up";
        model.Context = Graph(damage, isTaunting: true);
        model.Cooldown = 2.5f;
        model.UsageRange = new(nearest, 8);
        model.SearchConfig = Searches.SomebodyInSight(nearest, 9, halfAngle: 180);
        model.SearchConfig.TargetConditions =
            new UnitAndCondition(model.SearchConfig.TargetConditions, new NobodyWithin(nearest), Engagement.Missing);
        return model;
    }

    private static SkillContext Graph(float damage, bool isTaunting)
    {
        var graph = new GraphBuilder("Flying kick");
        var target = graph.Variable<UnitSharedVariable>("Target");
        var mark = graph.Variable<PoolableEffectSharedVariable>("Mark");
        var isWithinLeap = new IsUnitValidTaskNode { Unit = graph.Unit, Target = target, SearchConfig = Searches.Anybody(10) };
        var isInTheAir = new IsUnitPassConditionTaskNode
        {
            Unit = target,
            ConditionPreset = new()
            {
                Condition = new UnitAttributesCondition(
                    new AttributesCondition(UnitAttributesUtility.InAir, AttributeConditionOperator.Included)),
            },
        };

        GraphStep crouch = graph.Play(Move.LeapCrouch);
        return graph
            .OnStart(
                graph.Aim(target),
                If(new CompareIsNullTaskNode { Value = target }, new InterruptSkillTaskNode()),
                isTaunting ? Chain(Taunt(graph), crouch) : crouch,
                DangerMark.Under(target, radius: 0.9f, mark, follows: true),
                Pause(Crouch),
                If(isWithinLeap, otherwise: new InterruptSkillTaskNode()),

                // The leap ends at the hero's height.
                If(isInTheAir, new InterruptSkillTaskNode()),
                graph.Face(target),
                graph.HitOnCue(Hits.Heavy(Move.FlyingKick, damage).Sounding(Sfx.HitKick).OnHero()),
                new JumpToUnitTaskNode
                {
                    Unit = graph.Unit,
                    Target = target,
                    MoveAnimation = Hits.Play(Move.FlyingKick),
                    Duration = Flight - 0.05f,
                    HorizontalAxisCurve = Curve.Linear((0, 0), (1, 1)),
                    VerticalAxisCurve = Curve.Smooth((0, 0), (0.2f, 0.7f), (0.5f, 1), (0.8f, 0.7f), (1, 0)),
                    VerticalOffset = 1.1f,
                    TargetPositionOffset = new Vector3(1.15f, 0, 0),
                },
                DangerMark.Remove(mark),
                Pause(0.6f))
            .OnInterrupt(DangerMark.Remove(mark))
            .Build();
    }

    private static CreatePoolEffectTaskNode Taunt(GraphBuilder graph) => new()
    {
        Unit = graph.Unit,
        Effect = BodyEffects.Saying(BodyEffects.Taunt),
        OutputEffect = new(),
    };
}
