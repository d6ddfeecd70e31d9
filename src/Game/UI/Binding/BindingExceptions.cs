namespace Arena.Game.UI.Binding;

public sealed class ViewModelNotFoundException(Type type) : Exception($"ViewModel of type ({type.Name}) not found");

public sealed class NotFoundEventException : Exception
{
    public NotFoundEventException()
    {
    }

    public NotFoundEventException(string eventName, Type type) : base($"Can't find event({eventName} in {type.Name})")
    {
    }
}
