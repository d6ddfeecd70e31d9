/*
 * Films one blow on a stage and saves it as a grid of captioned pictures above a bar chart. The
 * constructor poses attacker, victim, watchers and ribbon, and starts the move a few frames early
 * so that it reaches contact at frame 0. Save then runs the frames: Direct carries the state of
 * BlowFeel over to figures, camera and clock, the stage steps, and chart and picture are taken
 * before the feel itself advances. The frame count lives in a field that Save moves on and does
 * not reset, so one instance makes one film.
 */
using Arena.Content.Enemies.Costumes;
using Arena.Engine.Effects;
using Arena.Game.Combat.Blows;
using Color = Raylib_cs.Color;

namespace Arena.Gallery;

/// <summary>One blow, frame by frame, with a chart of what works when.</summary>
internal sealed class BlowFilm
{
    /// <summary>
    /// Frames run from -4, so that frame 0 is the contact.
    /// </summary>
    private const int FramesBefore = 4;
    /// <summary>
    /// The chart covers frames -4 to 11, one column a frame.
    /// </summary>
    private const int ChartFrames = 16;
    private const int Columns = 4;
    private const int ChartHeight = 118;

    /// <summary>
    /// Chart clamps these values to 0 to 1, so they are scaled to fit: a limb stretched to 1.25 of
    /// its length gives (1.25 - 1) * 2 = 0.5.
    /// </summary>
    private static readonly (string Name, Color Color, Func<BlowFilm, float> Value)[] Curves =
    [
        ("stop", new(255, 214, 40, 255), film => film._frame >= 0 ? 1 - film._feel.FighterSpeed : 0),
        ("white", Color.White, film => film._feel.Whiteness),
        ("stretch", new(53, 200, 216, 255), film => (film._blow.LimbAt(film._frame, Bone.RightForearm).Length - 1) * 2),
        ("roll", new(232, 58, 140, 255), film => MathF.Abs(film.Roll)),
        ("zoom", new(138, 106, 240, 255), film => film.Zoom),
        ("push", new(107, 235, 138, 255), film => film._feel.Push.Length() / film._blow.Push),
    ];

    private readonly Stage _stage;
    private readonly FeltBlow _felt;
    private readonly Blow _blow;
    private readonly string _move;
    private readonly Bone _limb;
    private readonly Strike _strike;
    private readonly PosedFigure[] _watchers;
    private readonly Ribbon _ribbon;
    private readonly BlowFeel _feel = new();
    private readonly ComicPanel _panel;
    private readonly Vector3 _eye = new(3.7f, 1.3f, -0.15f);
    private readonly Vector3 _target = new(0, 1.1f, 0.8f);
    private int _frame = -FramesBefore;
    /// <summary>
    /// World time since contact in seconds; it grows more slowly while the blow slows the world.
    /// </summary>
    private float _rolled;

    public BlowFilm(Stage stage, FeltBlow felt)
    {
        (_stage, _felt, _blow) = (stage, felt, felt.Blow);
        (_move, _limb) = felt == Blows.Finish ? ("high kick", Bone.RightShin) : felt == Blows.Heavy
            ? ("hook", Bone.RightForearm)
            : ("jab", Bone.LeftForearm);
        stage.Clear();
        _strike = Strike.Make(stage, _move);
        // Four steps of a sixtieth of a second lie between this start and frame 0, which brings
        // the move to its contact time just as Direct strikes.
        _strike.Attacker.Play(_move, _strike.Attacker.ContactOf(_move) - FramesBefore / 60f);
        _watchers = [stage.Stand(PunkCostume.First, -2.6f, -0.4f, 70), stage.Stand(HoodCostume.Second, -2.6f, 2.6f, 115)];
        _ribbon = _strike.Attacker.Follow(_limb + 1)
            .Add<Ribbon>(ribbon => ribbon.Look = new() { Width = felt == Blows.Light ? 0.1f : 0.17f });
        _panel = stage.Make<ComicPanel>(_strike.Contact, panel => panel.IsEnabled = false);
    }

    /// <summary>Shares of what the blow asks for. The roll goes by the world's time, which the blow slows.</summary>
    private float Roll => _frame < 0 ? 0 : _felt.Roll.RotateCurve?.At(_rolled / _felt.Roll.Duration) ?? 0;
    /// <summary>
    /// Goes by frames rather than world time, so slow motion does not hold it back: frame 6 is read
    /// at 0.1 s. Without a curve it is 0.
    /// </summary>
    private float Zoom => _frame < 0 ? 0 : _felt.Zoom.ZoomCurve?.At(_frame / 60f / _felt.Zoom.Duration) ?? 0;

    public void Save(string path, int width, int height)
    {
        var rows = _felt == Blows.Finish ? 6 : 4;
        var strip = new FilmStrip(Columns, rows, width, height, ChartHeight);
        // Counts pictures, not frames, since later frames are run but mostly not shown.
        for (var shown = 0; shown < rows * Columns; _frame++)
        {
            Direct();
            _stage.Step();
            if (_frame < ChartFrames - FramesBefore) Chart(strip);
            // The first 16 frames are all shown, then one in eight: 12, 20, 28 and so on. Four
            // rows are full after frame 11; six rows go on to frame 68.
            if (_frame < ChartFrames - FramesBefore || (_frame - 12) % 8 == 0)
            {
                strip.Add(_stage.Picture(), Caption());
                shown++;
            }

            // The feel stands still until the blow has struck. The roll takes the speed this frame
            // was shown with, so it is added before the step.
            if (_frame < 0) continue;
            _rolled += _feel.WorldSpeed / 60;
            _feel.Step(1 / 60f);
        }

        strip.Save(path);
    }

    /// <summary>What the game does with a blow in each frame.</summary>
    private void Direct()
    {
        // Strikes before the feel is read below, so the contact picture already shows the blow.
        if (_frame == 0)
        {
            _feel.Strike(_blow, Vector3.UnitZ);
            _stage.Play(_blow.Star, _strike.Contact);
            _strike.Victim.Play(_felt == Blows.Finish ? "death back" : "hit high", 0.016f);
        }

        _stage.World.Clock.TimeScale = _feel.WorldSpeed;
        // Slow motion comes through the clock alone; the fighters' own speed is cut only at a full
        // stop.
        var isStopped = _feel.FighterSpeed == 0;
        _strike.Attacker.Speed = _strike.Victim.Speed = isStopped ? 0 : 1;
        _strike.Attacker.Renderer.Stretch = _blow.LimbAt(_frame, _limb);
        _strike.Victim.Shift = _feel.Tremble + _feel.Push;
        _strike.Victim.Renderer.Flash = new(1, 1, 1, _feel.Whiteness);
        _ribbon.IsMoving = _frame is >= -3 and <= 0;
        _panel.IsEnabled = _feel.ShowsPanel;
        foreach (var watcher in _watchers) watcher.Renderer.IsVisible = !_feel.ShowsPanel;

        // Eye and target shift together, which keeps the direction of view while following the
        // push.
        var follow = _feel.Push * 0.8f;
        var nearer = Vector3.Normalize(_target - _eye) * (-Zoom * _felt.Zoom.Zoom);
        _stage.Look(_eye + follow + nearer, _target + follow, 40, Roll * _felt.Roll.Scale);
    }

    private string Caption()
    {
        if (_frame < 0) return $"{_blow.Name}  {_frame}";
        if (_frame == 0) return "CONTACT";
        var state = _feel.FighterSpeed == 0 ? "  stop" : _feel.WorldSpeed < 1 ? "  slow" : "";
        return $"+{_frame}{state}";
    }

    private void Chart(FilmStrip strip)
    {
        const int left = 100;
        const int width = 94;
        const int rowHeight = 18;
        const int barHeight = 14;
        for (var row = 0; row < Curves.Length; row++)
        {
            var (name, color, value) = Curves[row];
            var bottom = strip.FooterTop + (row + 1) * rowHeight;
            if (_frame == -FramesBefore) strip.Write(name, 10, bottom - barHeight, 10);
            // A value of 0.5 gives 7 of 14 pixels. One that rounds down to 0 still gets a dim line
            // one pixel high, so the row stays readable.
            var height = (int)(Math.Clamp(value(this), 0, 1) * barHeight);
            strip.Fill(left + (_frame + FramesBefore) * width, bottom - Math.Max(height, 1), width - 4, Math.Max(height, 1), height > 0
                ? color
                : new(90, 74, 110, 255));
        }
    }
}
