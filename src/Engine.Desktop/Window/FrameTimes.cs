using Arena.Engine.Input;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>One line for developers: how long frames take. A key shows and hides it.</summary>
public sealed class FrameTimes(World world, Key key)
{
    private const int FramesPerText = 20;

    private string _text = "";
    private double _total;
    private double _slowest;
    private double _last = Raylib.GetTime();
    private int _frames;

    public bool IsShown { get; set; }

    public void Draw()
    {
        Measure();
        if (world.Input.IsPressed(key)) IsShown = !IsShown;
        if (!IsShown) return;
        Raylib.DrawRectangle(0, 0, Raylib.MeasureText(_text, 20) + 16, 28, new(0, 0, 0, 140));
        Raylib.DrawText(_text, 8, 4, 20, Color.White);
    }

    private void Measure()
    {
        var now = Raylib.GetTime();
        var frame = (now - _last) * 1000;
        _last = now;
        _total += frame;
        _slowest = Math.Max(_slowest, frame);
        if (++_frames < FramesPerText) return;
        if (IsShown) _text = FormattableString.Invariant($"{_total / _frames:0.0} ms a frame, slowest {_slowest:0.0}");
        (_total, _slowest, _frames) = (0, 0, 0);
    }
}
