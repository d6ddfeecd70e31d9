/*
 * Creates an effect through a unit's animator and stores its transform.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Visuals;

/// <summary>The graph places the effect itself.</summary>
[NodeInfo("Utility/CreateEffect", "Создает Effect", Name = "Create Effect")]
public sealed class CreateEffectTaskNode : TwoSideSkillNode
{
    public EffectPresetSharedVariable Effect = new();
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public TransformSharedVariable OutputEffect = new();

    /// <summary>
    /// The output is a transform, the kind of value DestroyObjectTaskNode takes to remove an
    /// object.
    /// </summary>
    protected override void OnEnter() => OutputEffect.Value = Unit.Required.Animator.CreateEffect(Effect.Value);
}
