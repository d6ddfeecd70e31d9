/*
 * Keeps a window open in which the things of one Exhibition can be paged through, turned and
 * adjusted. Open builds the view and Run alternates between a frame of the stage and Answer, which
 * reads the keys, the knobs and the exhibition and places the camera last. Page is the one way to
 * change what is shown by key, and the stage is shared by the exhibition, the knobs and the orbit.
 */
using Arena.Content.Interface;
using Arena.Content.Interface.Kit;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Gallery.Live;

/// <summary>A window that stays open, to look at one thing after the other from all sides, slowly or again.</summary>
internal sealed class LiveView : IDisposable
{
    private const string Help = "Drag: turn    Wheel: nearer    W A S D: walk    Left, right: others    Space: again    Escape: end";
    private const float WalkSpeed = 4;

    private readonly Stage _stage = new();
    private readonly Exhibition _exhibition;
    private readonly InterfaceRenderer _interface;
    private readonly OrbitPad _orbit;
    private readonly KnobPanel _panel;
    private readonly Label _title;
    private readonly Label _note;
    private int _shown;
    private float _speed = 1;

    private LiveView(Exhibition exhibition, string first)
    {
        _exhibition = exhibition;
        // Find gives -1 for an unknown name, which becomes the first one.
        _shown = Math.Max(0, exhibition.Find(first));
        _interface = new(_stage.World, new FontBook(Fonts.Sources));
        var canvas = InterfaceCanvas.Create(_stage.World).Object;
        _orbit = canvas.Put("orbit", Place.Fill()).Add<OrbitPad>();
        // The exhibition's knobs are collected before anything is shown. That works because their
        // values are read only in Step, after Run has called Page.
        _panel = new(canvas, [.. exhibition.Knobs, .. CommonKnobs()]);
        _title = canvas.AddWord("title", Place.UpperLeft(36, 24, 1200, 66), "", Letters.ScreenName, Inks.Lemon, Letters.Inked, Align.Left);
        _note = canvas.AddWord("note", Place.UpperLeft(36, 93, 1200, 36), "", Letters.Large, Color.White, Letters.Inked, Align.Left);
        canvas.AddWord("help", Place.LowerLeft(36, 24, 1500, 33), Help, Letters.Normal, Color.White, Letters.Inked, Align.Left);
        _stage.World.Loop.TargetFrameRate = 60;
        _stage.Enter(ArenaList.Named("rooftop"));
    }

    /// <summary>Returns when the window has been closed.</summary>
    /// <param name="first">The one to begin with, if there is such a one.</param>
    public static void Open(Exhibition exhibition, string first)
    {
        Console.WriteLine("The live view is open until its window is closed. With --pictures it stays away.");
        using var view = new LiveView(exhibition, first);
        view.Run();
    }

    public void Dispose()
    {
        _interface.Dispose();
        _stage.Dispose();
    }

    private void Run()
    {
        // Must come before the loop, since Answer asks for knob values and a note that need
        // something shown.
        Page(0);
        _stage.Window.Layers.AddRange([_interface.Paint, _stage.Renderer.Draw, _interface.Draw]);
        Raylib.SetExitKey(KeyboardKey.Escape);
        while (_stage.Window.RunFrame()) Answer();
    }

    /// <summary>Between two frames.</summary>
    private void Answer()
    {
        var input = _stage.World.Input;
        if (input.IsPressed(Key.Right)) Page(1);
        if (input.IsPressed(Key.Left)) Page(-1);
        if (input.IsPressed(Key.Space)) Page(0);
        // Unscaled time keeps the walk at the same pace when the speed knob slows or stops the
        // world.
        var step = WalkSpeed * _stage.World.Clock.UnscaledDeltaTime;
        _orbit.Walk(new(Held(Key.D, Key.A) * step, Held(Key.W, Key.S) * step));

        _panel.Step();
        // Follows the panel's step, so a speed just set by the slider counts from the next frame.
        _stage.World.Clock.TimeScale = _speed;
        _exhibition.Step(_stage);
        // Comes after the exhibition's step, which may call Show again and move the camera; the
        // orbit then puts it back to the viewer's own angle.
        _orbit.Place(_stage.Camera.Transform);
        _note.Text = _exhibition.Note;

        float Held(Key forward, Key back) => (input.IsHeld(forward) ? 1 : 0) - (input.IsHeld(back) ? 1 : 0);
    }

    /// <summary>So many further on; 0 begins again, and leaves the camera where it is.</summary>
    private void Page(int way)
    {
        var names = _exhibition.Names;
        // Adding the count keeps the remainder from going negative: of 5 names, left from 0 gives
        // (0 - 1 + 5) % 5 = 4. The list must not be empty.
        _shown = (_shown + way + names.Count) % names.Count;
        _stage.Clear();
        _exhibition.Show(_stage, names[_shown]);
        // The title is empty only on the first call, when the orbit has no view to keep and must
        // take the one Show has set.
        if (way != 0 || _title.Text == "") _orbit.Take(_stage.Camera.Transform, _stage.Focus);
        _title.Text = $"{names[_shown]}  {_shown + 1}/{names.Count}";
    }

    private IEnumerable<Knob> CommonKnobs()
    {
        yield return new("speed", 0, 2, () => _speed, value => _speed = value);
        yield return new("distance", OrbitPad.Nearest, 30, () => _orbit.Distance, value => _orbit.Distance = value);
        // Height stays below 90, where the sun would have no level part left from which to read
        // its direction back.
        yield return new("sun height", 8, 88, () => SunHeight, value => TurnSun(value, SunBearing)) { Say = () => $"{SunHeight:0}°" };
        yield return new("sun direction", 0, 360, () => SunBearing, value => TurnSun(SunHeight, value)) { Say = () => $"{SunBearing:0}°" };
    }

    /// <summary>
    /// Height and bearing are worked out from this vector each time and stored nowhere else, so the
    /// sliders also follow an arena's own sun.
    /// </summary>
    private Vector3 Sun => _stage.World.Drawing.Atmosphere.Sun;
    private float SunHeight => MathF.Asin(Sun.Y) * Angles.ToDegrees;
    private float SunBearing => Angles.Wrap(Angles.BearingOf(Sun));

    private void TurnSun(float height, float bearing)
    {
        // Splits the direction into a rise and a level part: a height of 30 gives 0.5 up and about
        // 0.87 along the bearing.
        var (up, away) = MathF.SinCos(height * Angles.ToRadians);
        var sun = Angles.DirectionOf(bearing) * away + Vector3.UnitY * up;
        _stage.World.Drawing.Atmosphere = _stage.World.Drawing.Atmosphere with { Sun = sun };
    }
}
