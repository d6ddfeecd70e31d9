/*
 * Hangs a child named "key" under a control: a drawn mouse for the two mouse buttons, otherwise a
 * cap with the key's name.
 */
using Arena.Engine.Input;

namespace Arena.Content.Interface.Kit;

public static class KeyCaps
{
    /// <summary>Shows below the object which key does the same. No key, no cap.</summary>
    public static void AddKeyCap(this SceneObject owner, Key key)
    {
        if (key == Key.None) return;
        if (key is Key.MouseLeft or Key.MouseRight)
        {
            owner.AddImage("key", Place.Lower(-20, 27, 36), Marks.Mouse(key == Key.MouseLeft));
            return;
        }

        // Wide enough for the longer words; a cap for one letter stays about square, 36 by 33.
        var width = key switch { Key.Space => 96, Key.Escape => 57, _ => 36 };
        var cap = owner.Put("key", Place.Lower(-18, width, 33)).Showing(DiscSprites.KeyCap);
        var name = key == Key.Escape ? "ESC" : owner.World.Input.Device.LabelOf(key);
        var label = cap.AddText("label", Place.Fill(6, 0, 6, 0), name, 21, Inks.Ink);
        // The phrase takes over from the device's label, so the word follows the player's
        // language.
        if (key == Key.Space) label.Saying(InterfaceTexts.SpaceKey);
    }
}
