using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Animations;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Movement;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>A hero's attack on an enemy who is too far for his combo: he runs up to him and strikes.</summary>
internal static class RunUp
{
    private const float Farthest = 7;
    private const float LongestRun = 1.2f;

    /// <param name="blow">What the run ends in.</param>
    /// <param name="reach">How far from the enemy that begins: a leap needs its room.</param>
    public static ActiveAbility With(DamageObject blow, float reach = 1.7f) =>
        Ability.Combo(Model(blow.Linked(), reach)) with { IsOpener = true };

    private static ContextBasedSkillModel Model(DamageObject blow, float reach)
    {
        var search = Searches.SomebodyInSight(Combos.HeroReach, Farthest, halfAngle: 30);
        search.UnitConditions = new NobodyWithin(Combos.HeroReach);
        return new() { Key = "run up", BreakPriority = Priorities.Blow, SearchConfig = search, Context = Graph(blow, reach) };
    }

    private static SkillContext Graph(DamageObject blow, float reach)
    {
        var graph = new GraphBuilder("Run up");
        var target = graph.Variable<UnitSharedVariable>("Target");
        var duration = graph.Variable<FloatSharedVariable>("Duration");
        var run = new MoveToUnitTaskNode { Unit = graph.Unit, Target = target, IsRun = true };
        var isWithinReach = new IsUnitValidTaskNode { Unit = graph.Unit, Target = target, SearchConfig = Searches.Anybody(reach) };

        return graph.OnStart(
            graph.Aim(target),
            If(new BoolConditionTaskNode { Value = graph.AutoRun }, Chain(
                Meanwhile(new WaitUntilTaskNode().Wire(WaitUntilTaskNode.ConditionPortName, isWithinReach), BreakOff(run)),
                TimeLimit(LongestRun, run),
                new StopParallelTaskNode(),
                graph.Face(target))),
            new PlayAnimationTaskNode { Unit = graph.Unit, Animation = blow.AttackTrigger, Duration = duration },
            graph.HitOnCue(blow),
            Pause(duration)).Build();
    }
}
