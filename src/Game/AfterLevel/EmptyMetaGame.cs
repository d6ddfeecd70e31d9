/*
 * Completes the moment it is shown, so the flow goes on.
 */
namespace Arena.Game.AfterLevel;

public sealed class EmptyMetaGame : IMetaGame
{
    public void Show(Action completeAction) => completeAction();
}
