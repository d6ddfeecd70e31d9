using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window.Mouse;

/// <summary>Reads the raw button events of XInput2, on a connection of its own.</summary>
internal sealed unsafe partial class X11PressCounter(nint display) : IPressCounter
{
    private const string X11 = "libX11.so.6", XInput = "libXi.so.6";
    private const int AllMasterDevices = 1;
    private const int RawButtonPress = 15;
    private const int MappedButtons = 3;

    public static X11PressCounter? Open()
    {
        var display = Environment.Is64BitProcess ? Screen.OpenDisplay(0) : 0;

        // Before 2.1 raw events stop while the cursor is locked.
        int major = 2, minor = 1;
        if (display == 0 || XIQueryVersion(display, &major, &minor) != 0) return null;
        var events = 1 << RawButtonPress;
        var mask = new EventMask(AllMasterDevices, sizeof(int), (nint)(&events));
        return XISelectEvents(display, XDefaultRootWindow(display), &mask, 1) == 0 ? new(display) : null;
    }

    public void Count(Span<int> presses)
    {
        while (XPending(display) > 0)
        {
            Cookie next;
            XNextEvent(display, &next);
            if (XGetEventData(display, &next) == 0) continue;
            if (next.EventType == RawButtonPress && IndexOf(next.Data->Button) is { } button) presses[button]++;
            XFreeEventData(display, &next);
        }
    }

    // Raw events name the physical button; a left-handed player has swapped them.
    private int? IndexOf(int physical)
    {
        if (physical is < 1 or > MappedButtons) return null;
        var map = stackalloc byte[MappedButtons];
        XGetPointerMapping(display, map, MappedButtons);
        return map[physical - 1] switch { 1 => 0, 3 => 1, 2 => 2, _ => null };
    }

    [LibraryImport(XInput)]
    private static partial int XIQueryVersion(nint display, int* major, int* minor);

    [LibraryImport(XInput)]
    private static partial int XISelectEvents(nint display, nuint window, EventMask* masks, int count);

    [LibraryImport(X11)]
    private static partial nuint XDefaultRootWindow(nint display);

    [LibraryImport(X11)]
    private static partial int XPending(nint display);

    [LibraryImport(X11)]
    private static partial void XNextEvent(nint display, Cookie* next);

    [LibraryImport(X11)]
    private static partial int XGetEventData(nint display, Cookie* cookie);

    [LibraryImport(X11)]
    private static partial void XFreeEventData(nint display, Cookie* cookie);

    [LibraryImport(X11)]
    private static partial void XGetPointerMapping(nint display, byte* map, int length);

    private readonly record struct EventMask(int Device, int Length, nint Bits);

    /// <summary>An XEvent, read as XGenericEventCookie.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Cookie
    {
        [FieldOffset(36)] public int EventType;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct RawEvent
    {
        [FieldOffset(56)] public int Button;
    }
}
