/*
 * Copies one shared flag into another on entry, with the value that it has at that moment.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Math/Bool", "Изменяет значение переменной", Color = NodeColors.Set)]
public sealed class SetBool : TwoSideSkillNode
{
    public BoolSharedVariable BoolValue = new();
    public BoolSharedVariable OutputValue = new();

    protected override void OnEnter() => OutputValue.Value = BoolValue.Value;
}
