namespace Arena.Game.UI.Mediators;

/// <summary>
/// Stands between a window and the game: fills its view model when somebody asks for the window, and lets go of everything when the
/// window is hidden.
/// </summary>
public interface IViewMediator
{
    void Enable();
    void Disable();
}

