using Arena.Engine.Interface.Layout;
using Arena.Engine.Interface.Pointer;
using Arena.Engine.Interface.Text;

namespace Arena.Engine.Interface;

/// <summary>What all interface elements of one world share.</summary>
public sealed class InterfaceWorld
{
    private readonly World _world;
    private readonly List<InterfaceCanvas> _canvases = [];

    internal InterfaceWorld(World world)
    {
        _world = world;
        Pointer = new(world);
    }

    /// <summary>Canvases in their order of drawing.</summary>
    public IReadOnlyList<InterfaceCanvas> Canvases => _canvases;

    public PointerInput Pointer { get; }

    /// <summary>Knows how wide texts are. Without real fonts, all letters are equally wide.</summary>
    public ITextMeasurer TextMeasurer { get; set; } = new PlainTextMeasurer();

    /// <summary>Null where nothing is drawn, or where every frame is to wait for its pictures.</summary>
    public IAheadPainter? AheadPainter { get; set; }

    /// <summary>What the last frame showed, from back to front.</summary>
    public ShownElements Shown { get; } = new();

    /// <summary>Settles all layouts now instead of at the end of the frame.</summary>
    public void Arrange()
    {
        foreach (var canvas in _canvases) LayoutPass.Settle(canvas.Object);
    }

    internal void Add(InterfaceCanvas canvas) => _canvases.Add(canvas);
    internal void Remove(InterfaceCanvas canvas) => _canvases.Remove(canvas);

    internal void FitCanvases()
    {
        foreach (var canvas in _canvases) canvas.Fit(_world.Drawing.PictureSize);
    }

    internal void Collect()
    {
        Shown.Clear();
        foreach (var canvas in _canvases) Shown.Add(canvas);
    }
}
