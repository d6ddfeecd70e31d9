using System.ComponentModel;

namespace Arena.Game.UI.Binding.Data;

/// <summary>Carries values from a view model to a view, never back.</summary>
public abstract class BaseDataBindingConnection(IDataBindTarget source, IDataBindTarget target) : IBindingConnection
{
    protected IDataBindTarget Source => source;
    protected IDataBindTarget Target => target;
    protected bool IsBind { get; set; }

    public abstract void Bind();
    public abstract void UnBind();

    protected static INotifyPropertyChanged? GetPropertyChanger(object owner) => owner as INotifyPropertyChanged;
}
