/*
 * Lets transition rules hold side effects that receive the window provider only when they run.
 */
namespace Arena.Game.UI.Navigation;

public enum WindowActionType
{
    Show,
    Hide,
}

public interface ITransitionAction
{
    void Execute(IWindowProvider windowProvider);
}
