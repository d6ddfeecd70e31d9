using System.Reflection;
using Arena.Game.Skills.Graphs.Members;

namespace Arena.Game.Skills.Graphs;

public static class SkillContextUtility
{
    public const string UnitVariableKey = "Unit";
    public const string EnemyTargetsKey = "FindedTargets";
    public const string SkillButtonVariableKey = "SkillButtonState";
    public const string UsageRangeVariableKey = "ValidRange";
    public const string AutoMoveToEnemyKey = "enabledAutoRunToTarget";
    public const string JoystickKey = "joystickValue";

    /// <summary>The fields that the node's own class declares: those that hold a variable, or all others.</summary>
    public static MemberAccessor[] GetFields(object node, bool shared) =>
        shared ? TypeMembers.Of(node.GetType()).OwnVariables : TypeMembers.Of(node.GetType()).OwnSettings;

    /// <summary>Follows a route of member names with "/" between them.</summary>
    public static bool HasField(object source, string fieldRoute, out object? value, out Type? type)
    {
        (value, type) = (source, null);
        foreach (var name in fieldRoute.Split('/'))
        {
            if (value is null || FindMember(value, name) is not { } member)
            {
                (value, type) = (null, null);
                return false;
            }
            (value, type) = (member.Get(value), member.Type);
        }
        return true;
    }

    /// <summary>False when nothing was written. A boxed value that is handed in is changed in its box.</summary>
    public static bool SetField(object editedObject, object? newValue, string fieldRoute) =>
        SetField(editedObject, newValue, fieldRoute.Split('/'));

    public static bool HasNode(SkillContext graph, Type nodeType) => GetNode(graph, nodeType) is not null;

    public static Node? GetNode(SkillContext graph, Type nodeType) => graph.Nodes.FirstOrDefault(node => node.GetType() == nodeType);

    public static bool HasAttribute(FieldInfo field, Type attribute) => field.IsDefined(attribute, inherit: false);

    /// <summary>The type and its base types, up to but without <see cref="SharedVariable"/>.</summary>
    public static IEnumerable<Type> GetBaseClasses(Type type)
    {
        for (var at = type; at is not null && at != typeof(SharedVariable); at = at.BaseType) yield return at;
    }

    private static MemberAccessor? FindMember(object owner, string name) => TypeMembers.Of(owner.GetType()).FindData(name);

    private static bool SetField(object owner, object? newValue, ReadOnlySpan<string> route)
    {
        if (FindMember(owner, route[0]) is not { } member) return false;
        if (route.Length == 1) return member.TrySet(owner, newValue);
        if (member.Get(owner) is not { } inner || !SetField(inner, newValue, route[1..])) return false;
        // A value type was read as a copy, which has to go back to its owner.
        return inner is not ValueType || member.TrySet(owner, inner);
    }
}
