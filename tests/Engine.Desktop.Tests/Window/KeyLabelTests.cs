using System.Runtime.InteropServices;
using Arena.Engine.Input;

namespace Arena.Engine.Desktop.Tests.Window;

public class KeyLabelTests
{
    /// <summary>Where the letters lie on an American keyboard, by the screen's own numbers for keys.</summary>
    private static readonly (int FirstCode, string Letters)[] Rows = [(24, "QWERTYUIOP"), (38, "ASDFGHJKL"), (52, "ZXCVBNM")];

    [Fact]
    public void Each_key_is_called_what_is_printed_on_it()
    {
        if (!OperatingSystem.IsLinux()) return;
        var (device, display, labels) = (new DesktopInput(), XOpenDisplay(0), 0);
        for (var letter = 'A'; letter <= 'Z'; letter++)
        {
            var code = XKeysymToKeycode(display, char.ToLowerInvariant(letter));
            foreach (var (first, letters) in Rows)
            {
                if (code < first || code >= first + letters.Length) continue;
                Assert.Equal($"{letter}", device.LabelOf(Enum.Parse<Key>($"{letters[code - first]}")));
                labels++;
            }
        }

        Assert.InRange(labels, 20, 26);
    }

    [DllImport("libX11.so.6")]
    private static extern nint XOpenDisplay(nint name);

    [DllImport("libX11.so.6")]
    private static extern byte XKeysymToKeycode(nint display, nuint symbol);
}
