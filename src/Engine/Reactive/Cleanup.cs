namespace Arena.Engine.Reactive;

/// <summary>Runs an action when it is disposed for the first time. It makes a subscription of anything that can be undone.</summary>
public sealed class Cleanup(Action action) : IDisposable
{
    private Action? _action = action;

    public void Dispose() => Interlocked.Exchange(ref _action, null)?.Invoke();
}
