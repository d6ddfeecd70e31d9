/*
 * Follows a route of member names from a source object and writes the value it finds to an output
 * variable; a null source or a route that can't be followed throws.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Data;

[NodeInfo("Utility/Selector/Field", "Получение поля из объекта", Color = NodeColors.Set)]
public sealed class FieldSelectorTaskNode : TwoSideSkillNode
{
    /// <summary>Member names with "/" between them, through the types in <see cref="Members.GraphRegistry"/>.</summary>
    public string FieldRoute = "";
    [Shared] public SharedVariable Source = new ObjectSharedVariable();
    [Shared] public SharedVariable Output = new ObjectSharedVariable();

    protected override void OnEnter()
    {
        var source = Source.GetValue()
            ?? throw new NullReferenceException($"Source object is null. Cant get field with route {FieldRoute}");
        if (!SkillContextUtility.HasField(source, FieldRoute, out var value, out var type))
            throw new NotImplementedException($"Source object is not contains field:{FieldRoute}");
        // Compares with the value that the output holds now, and for exact equality, so a derived
        // type does not pass for its base. An output that holds null skips this check.
        if (Output.GetValue() is { } held && held.GetType() != type)
            throw new InvalidCastException("Source field type not equals output type");
        Output.SetValue(value);
    }
}
