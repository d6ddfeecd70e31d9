using System.Reflection;

namespace Arena.Game.UI.Binding.Commands;

public static class CommandsUtility
{
    public static bool IsCommand(Type declaredType) => typeof(ICommand).IsAssignableFrom(declaredType);

    public static string GetTargetMethodName(MemberInfo member) => GetCommandAttributes(member).FirstOrDefault()?.TargetName ?? member.Name;

    public static IEnumerable<CommandBindingAttribute> GetCommandAttributes(MemberInfo member) =>
        member.GetCustomAttributes<CommandBindingAttribute>();

    /// <summary>Null when the view has no public method of that name.</summary>
    public static IBindingConnection? CreateBindingConnection(object view, MemberInfo member, ICommand? command)
    {
        if (command is null) throw new InvalidOperationException($"Command {member.DeclaringType?.Name}.{member.Name} is missing");
        var name = GetTargetMethodName(member);
        if (view.GetType().GetMethod(name) is not { } method) return null;
        return new CommandConnection(command, new CommandBindTarget(view, name, ReflectionUtility.CreateDelegate(method, view)));
    }
}
