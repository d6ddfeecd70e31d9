using Arena.Game.Combat.Damage;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Conditions;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Bench.Units;

/// <summary>What skill graphs cost: a unit's copy, a frame of waiting, a chain of steps and an animation event.</summary>
public static class GraphBench
{
    public static void Run()
    {
        var fight = new Fight("Comet");
        var skills = fight.Hero.CombatManager.ActiveSkills;
        var model = new ContextBasedSkillModel { Context = FiftyNodes() };
        var skill = (ContextBasedSkill)skills.Build(model);
        Figure.Measure("graph.copy", () => model.Context.Copy().Build(skill), goalMicroseconds: 500, goalBytes: 100_000);
        Figure.Measure("graph.use", () => skill.Context.OnUpdate().MoveNext(), goalMicroseconds: 10, goalBytes: 1000);
        Figure.Measure("graph.event", () => skill.Context.HandleAnimatorEvent("step"), goalMicroseconds: 1);

        var waiting = skill.Context.OnUpdate();
        Figure.Measure("graph.wait", () => waiting.MoveNext(), goalMicroseconds: 10);
    }

    /// <summary>Fifteen rounds of a comparison, a sum and a change of damage, then a wait for a search that finds nobody.</summary>
    private static SkillContext FiftyNodes()
    {
        var graph = new GraphBuilder("bench");
        var sum = graph.Variable<FloatSharedVariable>("Sum");
        var damage = graph.Variable<DamageSharedVariable>("Damage", new DamageObject());
        var rounds = Enumerable.Range(0, 15).Select(_ => If(
            new HasDamageAttributeTaskNode { Damage = damage, Attribute = DamageAttributesUtility.KnockDown },
            new SendDamageTaskNode { Sender = graph.Unit, Damage = new DamageObject() },
            new FloatOperationTaskNode { Value1 = sum, Action = MathOperator.Add, Value2 = 1, Output = sum }));
        var nobody = new SearchUnitConfig
        {
            UnitConditions = new UnitAndCondition(),
            TargetConditions = new UnitAndCondition(),
            AngleScanVolumeConfig = new() { AvailableDistance = new(5, 6) },
        };
        var isFound = new IsUnitValidTaskNode { Unit = graph.Unit, Target = graph.Unit, SearchConfig = nobody };
        return graph.OnStart(
            [.. rounds, new WaitUntilTaskNode().Wire(WaitUntilTaskNode.ConditionPortName, isFound), Await("hit"), Pause(1)]).Build();
    }
}
