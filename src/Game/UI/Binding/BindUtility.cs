namespace Arena.Game.UI.Binding;

public static class BindUtility
{
    /// <summary>Finds every link between the two. Nothing moves before the result is bound.</summary>
    public static IBindingContext BindView(object view, object model)
    {
        var context = new BindingContext();
        foreach (var connection in ConnectionsUtility.Create(view, model)) context.AddBinding(connection);
        return context;
    }
}
