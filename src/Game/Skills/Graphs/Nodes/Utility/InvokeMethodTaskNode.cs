/*
 * Calls a method by name on the object held in a variable, with up to three arguments. A missing
 * object or method is only logged, and the graph goes on.
 */
using Arena.Game.Skills.Graphs.Members;

namespace Arena.Game.Skills.Graphs.Nodes.Utility;

/// <summary>Calls one of the methods in <see cref="GraphRegistry"/>. Empty parameters are left out.</summary>
[NodeInfo("Utility/InvokeMethod", "Вызывает метод у объекта", Name = "InvokeMethod")]
public sealed class InvokeMethodTaskNode : TwoSideSkillNode
{
    [Shared] public SharedVariable? SelectedObject;
    public StringSharedVariable Method = new();
    public SharedVariable? Parameter1;
    public SharedVariable? Parameter2;
    public SharedVariable? Parameter3;

    protected override void OnEnter()
    {
        if (SelectedObject?.GetValue() is not { } target)
            World.Logger.Info("Selected object is null");
        else if (TypeMembers.Of(target.GetType()).FindMethod(Method.Value ?? "") is not { } method)
            World.Logger.Info($"Selected method {Method.Value} not found");
        else
            method.Invoke(target,
                [.. new[] { Parameter1, Parameter2, Parameter3 }.Select(parameter => parameter?.GetValue()).OfType<object>()]);
    }
}
