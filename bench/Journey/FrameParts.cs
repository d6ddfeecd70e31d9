using System.Diagnostics;
using Arena.Engine.Composition;
using Arena.Engine.Desktop;

namespace Arena.Bench.Journey;

/// <summary>Tells how long each part of a frame takes, by marks between them.</summary>
internal sealed class FrameParts : ILateTickable
{
    private readonly double[] _times = new double[Enum.GetValues<Part>().Length];
    private Part _part;
    private long _start;

    /// <summary>Call it when the game has started: its own late ticks must come before the mark.</summary>
    public FrameParts(DesktopHost host)
    {
        var marks = new Container();
        marks.Instance(this);
        host.World.Loop.Run(marks);
        var layers = host.Window.Layers;
        layers.Insert(layers.IndexOf(host.Interface!.Paint) + 1, () => Begin(Part.Drawing));
        layers.Insert(layers.IndexOf(host.Interface.Draw), () => Begin(Part.Interface));
        layers.Add(() => Begin(Part.Waiting));
    }

    private enum Part
    {
        Simulation,
        Interface,
        Drawing,
        Waiting,
    }

    public void BeginFrame()
    {
        Array.Clear(_times);
        (_part, _start) = (Part.Simulation, Stopwatch.GetTimestamp());
    }

    /// <summary>What follows is the interface's layout.</summary>
    public void LateTick() => Begin(Part.Interface);

    public FrameCost EndFrame(TimeSpan compiling, TimeSpan collecting, long garbage)
    {
        Begin(Part.Simulation);
        return new(
            _times[(int)Part.Simulation], _times[(int)Part.Interface], _times[(int)Part.Drawing], _times[(int)Part.Waiting],
            compiling.TotalMilliseconds, collecting.TotalMilliseconds, garbage);
    }

    private void Begin(Part next)
    {
        var now = Stopwatch.GetTimestamp();
        _times[(int)_part] += Stopwatch.GetElapsedTime(_start, now).TotalMilliseconds;
        (_part, _start) = (next, now);
    }
}
