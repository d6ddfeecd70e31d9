using Arena.Engine.Interface.Films;

namespace Arena.Engine.Tests.Interface;

public class FilmTests
{
    private readonly InterfaceFixture _stage = new();
    private readonly List<CountingFilm> _showings = [];
    private readonly VideoPlayer _player;
    private int _readyFrames;

    public FilmTests()
    {
        var clip = new VideoClip("kick", (_, _) =>
        {
            _showings.Add(new());
            return _showings[^1];
        });
        _player = _stage.Put("film", 0, 0, 64, 36).Add(new VideoPlayer { Clip = clip, Target = new(64, 36), IsLooping = true });
        _player.FrameReady += () => _readyFrames++;
    }

    [Fact]
    public void A_film_waits_for_a_renderer_and_for_its_own_setting_up()
    {
        _stage.Test.Step(3);
        Assert.Empty(_showings);

        StepAndDraw(3);
        Assert.Equal((0, 0), (_readyFrames, _showings.Single().Steps));

        _showings[0].Camera = new();
        StepAndDraw(3);
        Assert.Equal((3, 2), (_readyFrames, _showings[0].Steps));
    }

    [Fact]
    public void A_looping_film_begins_again_also_in_a_pause_and_ends_with_its_player()
    {
        _stage.World.Clock.IsPaused = true;
        StepAndDraw(1);
        _showings[0].Camera = new();
        StepAndDraw(8);
        Assert.Equal([true, false], _showings.Select(film => film.IsDisposed));

        _player.Object.SetActive(false);
        StepAndDraw(1);
        Assert.Equal([true, true], _showings.Select(film => film.IsDisposed));
    }

    [Fact]
    public void Every_showing_begins_behind_a_closed_cover_and_only_the_first_is_delayed()
    {
        var starts = new List<long>();
        var clip = new VideoClip("kick", (_, _) =>
        {
            starts.Add(_stage.World.Clock.Frame);
            return new CountingFilm { Camera = new() };
        });
        var player = _stage.Put("covered", 0, 0, 64, 36)
            .Add(new VideoPlayer { Clip = clip, Target = new(64, 36), IsLooping = true, Delay = 0.5f, CoverTime = 0.05f });
        var (first, covers) = (_stage.World.Clock.Frame, new List<float>());
        for (var i = 0; i < 60; i++)
        {
            _stage.Test.Step();
            var showings = starts.Count;
            if (player.FindDueFrame() is null) continue;
            if (covers.Count == 0 || starts.Count > showings) Assert.Equal(1, player.Cover);
            player.OnFrameDrawn();
            covers.Add(player.Cover);
        }

        Assert.InRange(starts[0] - first, 29, 32);
        Assert.InRange(starts[2] - starts[1], 7, 10);
        Assert.Contains(0, covers);
    }

    private void StepAndDraw(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _stage.Test.Step();
            if (_player.FindDueFrame() is not null) _player.OnFrameDrawn();
        }
    }

    private sealed class CountingFilm : IFilm
    {
        public Camera? Camera { get; set; }
        public int Steps { get; private set; }
        public bool IsDisposed { get; private set; }
        public bool IsOver => Steps >= 5;

        public void Step() => Steps++;
        public void Dispose() => IsDisposed = true;
    }
}
