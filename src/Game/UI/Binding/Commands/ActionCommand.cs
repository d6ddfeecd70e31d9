namespace Arena.Game.UI.Binding.Commands;

public sealed class ActionCommand : BaseCommand, IActionCommand
{
    public event Action? OnExecuted;

    public void Execute() => OnExecuted?.Invoke();

    public void AddListener(Action callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public void RemoveListener(Action callback) => OnExecuted -= callback;
}
