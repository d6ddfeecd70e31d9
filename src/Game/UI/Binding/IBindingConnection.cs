namespace Arena.Game.UI.Binding;

/// <summary>A live link between a member of a view model and one of a view.</summary>
public interface IBindingConnection
{
    void Bind();
    void UnBind();
}

/// <summary>All links of one view. It may be bound again after it was unbound.</summary>
public interface IBindingContext : IBindingConnection, IDisposable
{
    void AddBinding(IBindingConnection connection);
}
