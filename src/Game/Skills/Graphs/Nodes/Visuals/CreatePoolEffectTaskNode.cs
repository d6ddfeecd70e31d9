/*
 * Creates and plays a poolable effect through a unit's animator, and stores it for later nodes.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Visuals;

/// <summary>Placed on the unit as the preset says.</summary>
[NodeInfo("Utility/CreatePoolEffect", "Создает PoolEffect", Name = "Create Pool Effect")]
public sealed class CreatePoolEffectTaskNode : TwoSideSkillNode
{
    public EffectPresetSharedVariable Effect = new();
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public PoolableEffectSharedVariable OutputEffect = new();

    /// <summary>
    /// Keep the output if the effect is to be ended early: ReturnEffectTaskNode needs it.
    /// </summary>
    protected override void OnEnter() => OutputEffect.Value = Unit.Required.Animator.CreateAndPlayEffect(Effect.Value);
}
