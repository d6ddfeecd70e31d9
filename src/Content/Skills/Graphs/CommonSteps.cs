using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.GraphCore;
using Arena.Game.Skills.Graphs.Nodes.Animations;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Data;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Movement;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Nodes.Shots;
using Arena.Game.Skills.Graphs.Nodes.Utility;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Units.Animation;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>Steps that several graphs are made of.</summary>
internal static class CommonSteps
{
    /// <summary>Turns the unit to the best target that its search has found. The target is empty when there is none.</summary>
    public static GraphStep Aim(this GraphBuilder graph, UnitSharedVariable target) => Chain(
        Clear(target),
        new SelectArrayElementTaskNode { Array = graph.FoundTargets, OutputElement = target },
        graph.Face(target));

    public static GraphStep Face(this GraphBuilder graph, UnitSharedVariable target) =>
        new TurnToTargetTaskNode { Unit = graph.Unit, Target = target, IgnoreMovementState = true };

    /// <summary>Starts a move without waiting for it.</summary>
    public static GraphStep Play(this GraphBuilder graph, string move, FloatSharedVariable? duration = null) =>
        new PlayAnimationTaskNode { Unit = graph.Unit, Animation = Hits.Play(move), Duration = duration ?? new() };

    /// <summary>Hits whoever stands before the unit when its clip says so.</summary>
    public static GraphStep HitOnCue(this GraphBuilder graph, DamageObject damage) =>
        Meanwhile(Await(AnimatorEventsConfig.CHECK_FOR_HIT), new CheckForHitTaskNode { Sender = graph.Unit, Damage = damage });

    /// <summary>Plays an effect at a point. Declares a variable that is named after the effect.</summary>
    public static GraphStep Show(this GraphBuilder graph, EffectRecipe recipe, Vector3SharedVariable point) =>
        graph.Show(recipe, point, graph.Variable<TransformSharedVariable>(recipe.Name));

    /// <param name="shown">Holds the effect until it has its place. Several can share it.</param>
    public static GraphStep Show(this GraphBuilder graph, EffectRecipe recipe, Vector3SharedVariable point, TransformSharedVariable shown)
    {
        var preset = new EffectPreset { Effect = new(recipe.Name), Lifetime = recipe.Length };
        return Chain(
            new CreateEffectTaskNode { Unit = graph.Unit, Effect = preset, OutputEffect = shown },
            Write(shown, nameof(Transform.Position), point));
    }

    public static GraphStep Read(SharedVariable source, string route, SharedVariable output) =>
        new FieldSelectorTaskNode { Source = source, FieldRoute = route, Output = output };

    public static GraphStep Write(SharedVariable edited, string route, SharedVariable value) =>
        new SetFieldValueTaskNode { EditedObject = edited, FieldRoute = route, NewValue = value };

    public static GraphStep Call(SharedVariable target, string method, SharedVariable parameter) =>
        new InvokeMethodTaskNode { SelectedObject = target, Method = method, Parameter1 = parameter };

    /// <summary>Variables keep their values from one use to the next.</summary>
    public static GraphStep Clear(SharedVariable variable) => new SetValueTaskNode { Output = variable };

    /// <summary>The counter goes from 0 to one less than the times.</summary>
    public static GraphStep Repeat(int times, IntSharedVariable counter, params ReadOnlySpan<GraphStep> steps) => Chain(
        new IntegerOperationTaskNode { Action = MathOperator.Set, Value2 = 0, Output = counter },
        While(new CompareIntegerTaskNode { Value1 = counter, LogicOperator = LogicOperator.Less, Value2 = times },
            Chain(steps), Increase(counter)));

    public static GraphStep Increase(IntSharedVariable number) =>
        new IntegerOperationTaskNode { Value1 = number, Action = MathOperator.Add, Value2 = 1, Output = number };

    public static Vector3PositionProviderTaskNode At(Vector3SharedVariable vector) => new() { Vector = vector };

    public static LaunchProjectileTaskNode Flying(this LaunchProjectileTaskNode launch, Node from, Node direction, Node movement) => launch
        .Wire(PositionPorts.StartPosition, from)
        .Wire(PositionPorts.Direction, direction)
        .Wire(ProjectileTaskNode.MovementPortName, movement);
}
