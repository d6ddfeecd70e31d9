using System.Runtime.InteropServices;
using Arena.Engine.Input;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// Keys go by their place, so that those for running lie together on every keyboard. This tells what is printed on them: a French
/// one has Z where others have W.
/// </summary>
internal static partial class KeyboardLayout
{
    private const int X11Offset = 8;
    private const uint ScanCodeToKey = 1, KeyToCharacter = 2;

    /// <summary>The rows of letters as they lie on an American keyboard, and the scan codes that they begin with.</summary>
    private static readonly (string Letters, int First)[] Rows = [("QWERTYUIOP", 16), ("ASDFGHJKL", 30), ("ZXCVBNM", 44)];

    private static readonly nint Display = OperatingSystem.IsLinux() ? Screen.OpenDisplay(0) : 0;

    public static string LabelOf(Key key)
    {
        var name = $"{key}";
        foreach (var (letters, first) in Rows)
            if (name.Length == 1 && letters.IndexOf(name[0]) is >= 0 and var place && CharacterOn(first + place) is { } printed)
                return $"{char.ToUpperInvariant(printed)}";
        return name;
    }

    /// <summary>Null for other alphabets: their keyboards show the Latin letter as well.</summary>
    private static char? CharacterOn(int scanCode)
    {
        var character = OperatingSystem.IsWindows() ? MapVirtualKey(MapVirtualKey((uint)scanCode, ScanCodeToKey), KeyToCharacter)
            : Display != 0 ? (uint)XkbKeycodeToKeysym(Display, (byte)(scanCode + X11Offset), group: 0, level: 0)
            : 0;
        return character is > ' ' and < 256 ? (char)character : null;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nuint XkbKeycodeToKeysym(nint display, byte keycode, int group, int level);

    [LibraryImport("user32.dll", EntryPoint = "MapVirtualKeyW")]
    private static partial uint MapVirtualKey(uint code, uint kind);
}
