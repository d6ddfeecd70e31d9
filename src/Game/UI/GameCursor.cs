using Arena.Game.Foundation.Input;

namespace Arena.Game.UI;

/// <summary>
/// The only one who locks the cursor. It is locked, and turns the camera, in a running battle played with the keyboard;
/// everywhere else it is free.
/// </summary>
public sealed class GameCursor(World world, IInputManager inputManager)
{
    private bool _isInBattle;
    private bool _isPaused;
    private int _releases;

    public void BeginBattle() => Set(isInBattle: true, isPaused: false);
    public void EndBattle() => Set(isInBattle: false, isPaused: false);
    public void SetPaused(bool isPaused) => Set(_isInBattle, isPaused);

    /// <summary>Frees the cursor until the result is disposed: for whatever opens above a running battle.</summary>
    public IDisposable Release()
    {
        _releases++;
        Apply();
        return new Cleanup(() =>
        {
            _releases--;
            Apply();
        });
    }

    private void Set(bool isInBattle, bool isPaused)
    {
        (_isInBattle, _isPaused) = (isInBattle, isPaused);
        Apply();
    }

    private void Apply() => world.Input.Device.IsCursorLocked = _isInBattle && !_isPaused && _releases == 0 && inputManager.IsKeyboard;
}
