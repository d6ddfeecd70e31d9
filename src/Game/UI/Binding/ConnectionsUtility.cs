using System.Reflection;
using Arena.Game.UI.Binding.Data;

namespace Arena.Game.UI.Binding;

/// <summary>
/// Connects the marked members of a view model with the members of a view that they name. What the view lacks is left out.
/// </summary>
public static class ConnectionsUtility
{
    public static List<IBindingConnection> Create(object view, object model) =>
        [.. CreatePropertyConnections(view, model), .. CreateFieldConnections(view, model)];

    public static IEnumerable<IBindingConnection> CreatePropertyConnections(object view, object model) =>
        BoundMembers.Of(model).Properties.Select(property => GetPropertyBindingConnection(view, model, property))
            .OfType<IBindingConnection>();

    public static IEnumerable<IBindingConnection> CreateFieldConnections(object view, object model) =>
        BoundMembers.Of(model).Fields.Select(field => GetFieldBindingConnection(view, model, field)).OfType<IBindingConnection>();

    public static IBindingConnection? GetPropertyBindingConnection(object view, object model, PropertyInfo property) =>
        CommandsUtility.IsCommand(property.PropertyType)
            ? CommandsUtility.CreateBindingConnection(view, property, property.GetValue(model) as ICommand)
            : DataUtility.TryCreatePropertyConnection(model, view, property);

    public static IBindingConnection? GetFieldBindingConnection(object view, object model, FieldInfo field) =>
        CommandsUtility.IsCommand(field.FieldType)
            ? CommandsUtility.CreateBindingConnection(view, field, field.GetValue(model) as ICommand)
            : DataUtility.TryCreateFieldConnection(model, view, field);
}
