using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window.Mouse;

internal sealed partial class MacPressCounter : IPressCounter
{
    private const int CombinedSession = 0;
    private const uint LeftDown = 1, RightDown = 3, OtherDown = 25;

    private readonly uint[] _totals = new uint[3];

    public void Count(Span<int> presses)
    {
        ReadOnlySpan<uint> events = [LeftDown, RightDown, OtherDown];
        for (var button = 0; button < events.Length; button++)
        {
            var total = CGEventSourceCounterForEventType(CombinedSession, events[button]);
            presses[button] += (int)(total - _totals[button]);
            _totals[button] = total;
        }
    }

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
    private static partial uint CGEventSourceCounterForEventType(int source, uint eventType);
}
