/*
 * Returns a poolable effect held in a variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Visuals;

[NodeInfo("Utility/ReturnPoolEffect", "Возвращает в пул Effect", Name = "Return Effect")]
public sealed class ReturnEffectTaskNode : TwoSideSkillNode
{
    [Shared] public PoolableEffectSharedVariable Effect = new();

    protected override void OnEnter()
    {
        // An empty variable or an inactive effect is passed over.
        if (Effect.Value is { Object.IsActive: true } effect) effect.ReturnElement();
    }
}
