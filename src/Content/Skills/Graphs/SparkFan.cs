using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Data;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Nodes.Shots;
using Arena.Game.Skills.Graphs.Nodes.Utility;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Content.Skills.Graphs.CommonSteps;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>
/// Sparks light up along an arc over the hero's head, and share out the enemies round him. They swing round to those behind him, and
/// go on to the next when theirs has fallen.
/// </summary>
internal static class SparkFan
{
    private const int Sparks = 5;
    private const float Spread = 140;
    private const float Speed = 17;

    public static ContextBasedSkillModel Model(float damage) => new()
    {
        Key = "spark fan",
        BreakPriority = Priorities.HeavyBlow,
        Cooldown = 6,
        IsRange = true,
        SearchConfig = Searches.StandingTarget(12),
        Context = Graph(damage),
    };

    private static SkillContext Graph(float damage)
    {
        var graph = new GraphBuilder("Spark fan");
        var target = graph.Variable<UnitSharedVariable>("Target");
        var spark = graph.Variable<IntSharedVariable>("Spark");
        var isLeft = graph.Variable<BoolSharedVariable>("Left");
        var angle = graph.Variable<FloatSharedVariable>("Angle");
        var (point, ahead) = (graph.Variable<Vector3SharedVariable>("Point"), graph.Variable<Vector3SharedVariable>("Ahead"));
        var (body, hinge, tip) = (Place("Body"), Place("Hinge"), Place("Tip"));

        var openFan = Chain(
            Read(graph.Unit, $"{nameof(IUnit.Body)}/{nameof(IUnitBody.Transform)}", body),
            new CreateObjectTaskNode { ObjectName = "fan", ObjectParent = body, ObjectOutput = hinge },
            new CreateObjectTaskNode { ObjectName = "tip", ObjectParent = hinge, ObjectOutput = tip },
            Write(hinge, nameof(Transform.LocalPosition), new Vector3SharedVariable(new(0, 1.1f, 0.3f))),
            Write(hinge, nameof(Transform.LocalEulerAngles), new Vector3SharedVariable()),
            Write(tip, nameof(Transform.LocalPosition), new Vector3SharedVariable(new(0, 1.3f, 0))),
            new FloatOperationTaskNode { Action = MathOperator.Set, Value2 = Spread / 2, Output = angle });

        var dropFallen = new SortUnitsListTaskNode
        {
            Units = graph.FoundTargets, ConditionPreset = new() { Condition = new UnitHealthCondition(0) },
        };

        // The next spark begins with somebody else.
        var passOn = If(new IsEmptyArrayConditionTaskNode { Array = graph.FoundTargets }, otherwise: Chain(
            new SelectArrayElementTaskNode { Array = graph.FoundTargets, OutputElement = target },
            Call(graph.FoundTargets, nameof(List<>.RemoveAt), new IntSharedVariable(0)),
            Call(graph.FoundTargets, nameof(List<>.Add), target)));

        var throwSpark = Chain(
            Write(hinge, $"{nameof(Transform.LocalEulerAngles)}/{nameof(Vector3.Z)}", angle),
            Read(tip, nameof(Transform.Position), point),
            graph.Show(ShotEffects.Ignition, point),
            If(new CompareFloatTaskNode { Value1 = angle, LogicOperator = LogicOperator.More, Value2 = 0 },
                new SetBool { BoolValue = true, OutputValue = isLeft }, new SetBool { OutputValue = isLeft }),
            new LaunchProjectileTaskNode
            {
                ProjectileName = Projectiles.Spark,
                ProjectileLifetime = 1.3f,
                DestroyOnHit = true,
                ReceiveDamage = true,
                HitBots = true,
                Damage = Hits.Shot(damage),
            }.Flying(At(point), At(ahead),
                new ToUnitsListProjectileMovementGeneratorTaskNode
                {
                    MovementSpeed = Speed, RotateSpeed = 12, Targets = graph.FoundTargets, Bone = Bone.Chest,
                    Unit = graph.Unit, IsLeft = isLeft,
                }),
            new FloatOperationTaskNode { Value1 = angle, Action = MathOperator.Subtract, Value2 = Spread / (Sparks - 1), Output = angle });

        return graph
            .OnStart(
                graph.Aim(target),
                graph.Play(Move.SparkFan),
                new UnitParametersTaskNode { Unit = graph.Unit, LookDirection = ahead },
                openFan,
                Pause(0.16f),
                Repeat(Sparks, spark, dropFallen, throwSpark, passOn, Pause(0.05f)),
                new DestroyObjectTaskNode { ObjectForDelete = hinge },
                Pause(0.15f))
            .OnInterrupt(new DestroyObjectTaskNode { ObjectForDelete = hinge })
            .Build();

        TransformSharedVariable Place(string name) => graph.Variable<TransformSharedVariable>(name);
    }
}
