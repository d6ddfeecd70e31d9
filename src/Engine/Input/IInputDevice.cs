namespace Arena.Engine.Input;

/// <summary>Keyboard and mouse, or whoever plays in their place.</summary>
public interface IInputDevice
{
    /// <summary>Called once at the beginning of each frame, before anything is asked.</summary>
    void Poll()
    {
    }

    /// <summary>Held now, or at any moment since the last frame.</summary>
    bool IsDown(Key key);

    /// <summary>What is printed on the player's key.</summary>
    string LabelOf(Key key) => $"{key}";

    /// <summary>Pixels from the upper left corner of the picture.</summary>
    Vector2 PointerPosition { get; }

    /// <summary>Way of the mouse since the last frame in pixels, also while the cursor is locked.</summary>
    Vector2 PointerMovement { get; }

    float Wheel { get; }

    /// <summary>A locked cursor is hidden and stays in the window, so that the mouse can turn the view.</summary>
    bool IsCursorLocked { get; set; }
}
