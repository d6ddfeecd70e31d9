namespace Arena.Game.Skills.Graphs.Nodes.Data;

/// <summary>A value that does not fit is logged, and the run goes on.</summary>
[NodeInfo("Utility/Set/Value", "Запись значения одной переменной в другую. Важно соблюдать соответствие типов", Color = NodeColors.Set)]
public sealed class SetValueTaskNode : TwoSideSkillNode
{
    [Shared] public SharedVariable? Source;
    [Shared] public SharedVariable Output = new ObjectSharedVariable();

    protected override void OnEnter()
    {
        try
        {
            Output.SetValue(Source?.GetValue());
        }
        catch (Exception error)
        {
            World.Logger.Info(error.Message);
        }
    }
}
