using Arena.Game.Foundation.Objects;

namespace Arena.Game.Services.Local;

/// <summary>While it is shown the cursor is free and the game hears no key. Its template blocks the pointer.</summary>
public abstract class ModalOverlay : Component
{
    private bool _wasCursorLocked;

    protected override void OnEnabled()
    {
        Transform.UpOnHierarchy();
        World.Input.IsKeyboardBlocked = true;
        _wasCursorLocked = World.Input.Device.IsCursorLocked;
        World.Input.Device.IsCursorLocked = false;
    }

    protected override void OnDisabled()
    {
        World.Input.IsKeyboardBlocked = false;
        if (_wasCursorLocked) World.Input.Device.IsCursorLocked = true;
    }
}
