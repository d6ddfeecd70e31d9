using Arena.Game.Foundation.Objects;
using Arena.Game.UI;

namespace Arena.Game.Services.Local;

/// <summary>While it is shown the cursor is free and the game hears no key. Its template blocks the pointer.</summary>
public abstract class ModalOverlay : Component
{
    private GameCursor _cursor = null!;
    private IDisposable? _freeCursor;

    public void Construct(GameCursor cursor) => _cursor = cursor;

    protected override void OnEnabled()
    {
        Transform.UpOnHierarchy();
        World.Input.IsKeyboardBlocked = true;
        _freeCursor = _cursor.Release();
    }

    protected override void OnDisabled()
    {
        World.Input.IsKeyboardBlocked = false;
        _freeCursor?.Dispose();
    }
}
