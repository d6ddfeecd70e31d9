using System.Diagnostics;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Scenes;
using Raylib_cs;
using Image = Arena.Engine.Interface.Image;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// Draws what the interface shows, over whatever is in the window. Pictures and texts are painted once for their size and kept
/// on the graphics card; a frame only lays them in place, so nothing that stands still costs more than that.
/// </summary>
public sealed class InterfaceRenderer : IAheadPainter, IDisposable
{
    private const int MostRounds = 3;

    /// <summary>What a new window can't get painted in this time follows in the next frames, while it is still sliding in.</summary>
    private const double PaintingSeconds = 0.006;

    /// <summary>A frame that has come this far paints one batch at most.</summary>
    private const double LatestSeconds = 0.01;

    private readonly World _world;
    private readonly Func<PictureTarget, GpuTexture?> _pictureOf;
    private readonly PaintingRoom _room;
    private readonly InterfaceBatch _batch = new();
    private long _frame;
    private bool _hasDeferred;

    /// <param name="pictureOf">Finds what a camera drew into a target, or null if it has not drawn yet.</param>
    public InterfaceRenderer(World world, FontBook fonts, Func<PictureTarget, GpuTexture?>? pictureOf = null)
    {
        _world = world;
        _room = new(fonts, world.Clock, world.Logger);
        _pictureOf = pictureOf ?? (static _ =>
            throw new InvalidOperationException(
                "The interface shows a camera's picture, but its renderer was given nobody who knows those."));
        world.Interface.TextMeasurer = fonts;
    }

    /// <summary>Without one, sprites are painted without their photos.</summary>
    public PhotoAlbum? Album { get; init; }

    /// <summary>Without them, no frame counts as late.</summary>
    public LoadingTurns? Turns { get; init; }

    public bool IsBusy => _room.Ahead is { IsCompleted: false };

    public void PaintAhead(SceneObject root, InterfaceCanvas canvas)
    {
        var graphics = new List<Graphic>();
        root.GetAll(graphics, includeInactive: true);
        foreach (var graphic in graphics) SketchOf(graphic).OrderAhead(graphic, canvas.Scale, _room);
    }

    public void ForgetAhead() => _room.ForgetAhead();

    /// <summary>Paints what is missing. Call it before any loading, which then sees how late the frame is.</summary>
    public void Paint() => Paint(mayDefer: _room.Ahead is not null);

    /// <summary>After <see cref="Paint()"/>.</summary>
    public void Draw()
    {
        var graphics = _world.Interface.Shown.Graphics;
        if (graphics.Length == 0) return;
        Rlgl.DrawRenderBatchActive();
        _batch.Begin(_world.Drawing.PictureSize);
        foreach (ref readonly var shown in graphics)
        {
            var sketch = SketchOf(shown.Graphic);
            sketch.Draw(shown, StateOf(shown), _batch);
            if (sketch.IsWhole) sketch.LastWhole = _frame;
        }

        _batch.End();
    }

    /// <summary>
    /// Starts with empty sheets, one of them for a picture that fills the window, and draws an empty quad in each state for
    /// which a driver may compile a shader.
    /// </summary>
    public void WarmUp()
    {
        _room.Sheets.Clear();
        var white = _room.White;
        _room.Work();
        Paint(mayDefer: false);
        var window = _world.Drawing.PictureSize;
        using var blank = new PaintedPixels((int)window.X + 2 * PaintedPixels.Rim, (int)window.Y + 2 * PaintedPixels.Rim, default);
        var spare = _room.Sheets.Add(blank).Sheet;
        _batch.Begin(window);
        foreach (var sheet in (Sheet[])[white.Place!.Sheet, spare])
            foreach (var isExact in (bool[])[false, true])
                foreach (var isSilhouette in (bool[])[false, true])
                    foreach (var clip in (Area?[])[null, new Area(Vector2.Zero, Vector2.One)])
                        _batch.Add(new(sheet.Id, clip, IsExact: isExact, IsSilhouette: isSilhouette)).Clear();
        _batch.End();
    }

    public void Dispose()
    {
        _batch.Dispose();
        _room.Dispose();
    }

    private void Paint(bool mayDefer)
    {
        var graphics = _world.Interface.Shown.Graphics;
        _frame++;
        _room.MayDefer = mayDefer;
        if (graphics.Length == 0) return;

        // Behind a page that is missing there would be nothing but black.
        _room.MayDefer = false;
        Order(graphics, Turn.MissingPage);
        _room.MayDefer = mayDefer;

        // What the player sees already must not blink when it changes, so nothing of it is deferred.
        Order(graphics, Turn.Seen);
        var hasPainted = _room.Work();
        Order(graphics, Turn.New);

        // A large window's first frame has enough to do. On a slow machine all have, so every other one paints nonetheless.
        _hasDeferred = mayDefer && !_hasDeferred && Turns is { IsLate: true } && _room.HasOrders;
        if (_hasDeferred) _room.DropOrders();
        else hasPainted |= PaintOrders(graphics, mayDefer ? Deadline() : long.MaxValue);

        if (hasPainted) Restore(graphics);
        _room.Sheets.ReleaseUnused();
        if (hasPainted) _room.Tidy();
    }

    private void Order(ReadOnlySpan<ShownGraphic> graphics, Turn turn)
    {
        foreach (ref readonly var shown in graphics)
            if (shown.Tint is null && SketchOf(shown.Graphic) is var sketch && TurnOf(shown.Graphic, sketch) == turn)
                sketch.Prepare(shown, _room);
    }

    private Turn TurnOf(Graphic graphic, Sketch sketch) =>
        WasWhole(sketch) ? Turn.Seen : graphic.Object.Get<WorldCover>() is null ? Turn.New : Turn.MissingPage;

    /// <summary>Returns whether there was anything to paint.</summary>
    private bool PaintOrders(ReadOnlySpan<ShownGraphic> graphics, long deadline)
    {
        for (var round = 0; round < MostRounds; round++)
        {
            if (!_room.Work(deadline)) return round > 0;
            if (Stopwatch.GetTimestamp() >= deadline) return true;

            // New pictures may have taken the place of others that this frame needs too.
            foreach (ref readonly var shown in graphics) SketchOf(shown.Graphic).Keep(_room);
        }

        return true;
    }

    /// <summary>Paints again what was seen in the last frame and has lost its place in this one.</summary>
    private void Restore(ReadOnlySpan<ShownGraphic> graphics)
    {
        foreach (ref readonly var shown in graphics)
            if (SketchOf(shown.Graphic) is var sketch && WasWhole(sketch))
                sketch.Keep(_room);
        _room.Work();
    }

    private bool WasWhole(Sketch sketch) => sketch.LastWhole == _frame - 1;

    private long Deadline()
    {
        var seconds = Math.Min(PaintingSeconds, LatestSeconds - (Turns?.Elapsed.TotalSeconds ?? 0));
        return Stopwatch.GetTimestamp() + (long)(seconds * Stopwatch.Frequency);
    }

    private Sketch SketchOf(Graphic graphic)
    {
        if (graphic.DrawingMemory is Sketch known) return known;
        Sketch sketch = graphic switch
        {
            Image or RawImage => new PictureSketch(_pictureOf, Album),
            Label => new LabelSketch(),
            Polyline => new LineSketch(),
            _ => throw new NotSupportedException($"Nobody knows how to draw a {graphic.GetType().Name}."),
        };
        graphic.DrawingMemory = sketch;
        return sketch;
    }

    private static DrawingState StateOf(in ShownGraphic shown)
    {
        var state = new DrawingState(0, null, shown.Graphic.Material, IsSilhouette: shown.Tint is not null);
        if (shown.Clip is not { } clip) return state;
        var scale = shown.Canvas.Scale;
        var (min, max) = (clip.Min * scale, clip.Max * scale);
        var corner = new Vector2(MathF.Round(min.X), MathF.Round(min.Y));
        return state with { Clip = new Area(corner, new(MathF.Round(max.X) - corner.X, MathF.Round(max.Y) - corner.Y)) };
    }

    /// <summary>In which order a frame's graphics get what they lack.</summary>
    private enum Turn
    {
        MissingPage,
        Seen,
        New,
    }
}
