/*
 * Writes the value of one variable into a member of the object in another, reached by a route of
 * names; input that does not fit throws.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Data;

[NodeInfo("Utility/Set/Field", "Изменение поля в объекте", Color = NodeColors.Set)]
public sealed class SetFieldValueTaskNode : TwoSideSkillNode
{
    public string FieldRoute = "";
    [Shared] public SharedVariable EditedObject = new ObjectSharedVariable();
    public SharedVariable NewValue = new ObjectSharedVariable();

    protected override void OnEnter()
    {
        var edited = EditedObject.GetValue() ?? throw new NullReferenceException("Edited object is null. Cant set field");
        // Only the type matters here, so the member's present value is discarded.
        if (!SkillContextUtility.HasField(edited, FieldRoute, out _, out var type))
            throw new NotImplementedException($"Edited object is not contains field:{FieldRoute}");
        var value = NewValue.GetValue();
        // The types must be equal: a derived type is refused, and a null value has no type that
        // could match.
        if (value?.GetType() != type) throw new InvalidCastException("Object field type not equals value type");
        // Changes the object that edited refers to. For a value type that is a boxed copy, so the
        // variable needs the write-back below.
        if (!SkillContextUtility.SetField(edited, value, FieldRoute))
            throw new InvalidOperationException($"{FieldRoute} can only be read.");
        // A variable hands out a copy of a value type.
        if (edited is ValueType) EditedObject.SetValue(edited);
    }
}
