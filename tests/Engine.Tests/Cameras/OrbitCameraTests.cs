/*
 * Checks where the orbit camera puts the eye and how it turns, keeps clear of walls and hands over
 * to another view. The constructor builds a hero, a rig with its camera and an orbit view, and
 * steps twice so that the camera is in place before a test begins. The tests then change the
 * view's settings or move objects, step the world, and measure the camera's position or where
 * things appear on the screen. The picture's middle is at x = 640, and StepFrames runs 60 frames a
 * second.
 */
using Arena.Engine.Cameras;

namespace Arena.Engine.Tests.Cameras;

public class OrbitCameraTests
{
    private readonly World _world = new();
    private readonly SceneObject _hero;
    private readonly OrbitCamera _orbit;
    private readonly Camera _camera;

    public OrbitCameraTests()
    {
        _hero = Add("hero");
        var rig = new SceneObject(_world, "rig");
        _camera = new SceneObject(rig, "camera").Add<Camera>();
        rig.Add<CameraRig>();
        rig.SetActive(true);
        var view = new SceneObject(_world, "view");
        _orbit = view.Add<OrbitCamera>(orbit => orbit.Follow = _hero.Transform);
        view.SetActive(true);
        Step(2);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(-135)]
    public void The_horizontal_axis_is_the_bearing_of_the_view(float bearing)
    {
        // A whole turn is added to show that the axis is brought back into range: 225 has to come
        // out as -135. The 0.5 is the middle circle, 4.5 away and 2.2 high.
        _orbit.Axes = new(bearing + 360, 0.5f);
        Step(1);
        Assert.Equal(bearing, _orbit.Axes.X, 3);
        Assert.Equal(bearing, Angles.BearingOf(_camera.Transform.Forward), 2);
        Assert.Equal(4.5f, Vectors.FlatDistance(_hero.Transform.Position, _camera.Transform.Position), 2);
        Assert.Equal(2.2f, _camera.Transform.Position.Y, 2);
    }

    [Fact]
    public void Input_turns_the_view_once_and_ends_at_the_highest_circle()
    {
        // Five frames follow, but the bearing ends at 30 and not at 150, so the input is used up
        // by the first. The vertical 5 is cut to 1, the top of the range.
        _orbit.AxesInput = new(30, 5);
        Step(5);
        Assert.Equal(new Vector2(30, 1), _orbit.Axes);
        Assert.Equal(4.5f, _camera.Transform.Position.Y, 2);
    }

    /// <summary>The picture is calm when the hero keeps his place in it, however unevenly the frames come.</summary>
    [Fact]
    public void A_running_hero_keeps_his_place_in_the_picture()
    {
        // The fixed seed gives the same uneven frames on every run.
        var random = new RandomSource(5);
        var places = new List<float>();
        for (var frame = 0; frame < 240; frame++)
        {
            var seconds = random.Pick((float[])[0.012f, 0.02f, 0.03f]);
            // He runs at 6 a second and moves by the very time that the loop is then stepped by;
            // otherwise his own path would look jerky.
            _hero.Transform.Position += new Vector3(6 * seconds, 0, 0);
            _world.Loop.Step(seconds);
            // The first frames are left out, as the view is still catching up with him.
            if (frame > 60) places.Add(_camera.ToScreen(_hero.Transform.Position + Vector3.UnitY).X);
        }

        Assert.InRange(places.Max() - places.Min(), 0, 0.5f);
        // He runs to the right and the view trails a little, so he may be up to 80 pixels right of
        // the middle, but not left of it.
        Assert.InRange(places.Max(), 640, 720);
    }

    [Fact]
    public void A_wall_is_never_between_the_hero_and_the_eye()
    {
        var wall = Add("wall", new(0, 0, -2));
        wall.Add(new BoxCollider { Size = new(4, 6, 0.5f) });
        _orbit.Obstacles = LayerMask.All;
        var last = 0f;
        // The eye swings from one side of the hero to the other, passing behind the wall on the
        // way.
        for (var bearing = -90f; bearing <= 90; bearing += 1.5f)
        {
            _orbit.Axes = new(bearing, 0.5f);
            Step(1);
            var eye = _camera.Transform.Position;
            // The hero has no collider, so a hit can only be the wall.
            Assert.False(_world.Physics.Ray(eye, _hero.Transform.Position + Vector3.UnitY * 1.35f - eye, 10, LayerMask.All, out _),
                $"{bearing}");

            // Outwards it moves slowly.
            var distance = Vectors.FlatDistance(eye, _hero.Transform.Position);
            // Only growth is limited: the eye may jump inwards at once to stay before the wall.
            // The first round has no earlier distance to compare with.
            Assert.True(distance - last < 0.5f || bearing == -90, $"{bearing}: {last} to {distance}");
            last = distance;
        }

        wall.Destroy();
        Step(120);
        Assert.Equal(4.5f, Vectors.FlatDistance(_camera.Transform.Position, _hero.Transform.Position), 1);
    }

    [Fact]
    public void The_view_slowly_turns_until_both_fighters_are_seen()
    {
        // Seen from behind, the opponent is hidden by the hero. Merely standing there turns
        // nothing until he is set as Opponent.
        var opponent = Add("opponent", new(0, 0, 1.4f));
        Step(30);
        Assert.Equal(0, _orbit.Axes.X);

        _orbit.Opponent = opponent.Transform;
        var fastest = 0f;
        for (var frame = 0; frame < 180; frame++)
        {
            var before = _orbit.Axes.X;
            Step(1);
            // Degrees a frame times 60 gives degrees a second. The limit checked below is 30, with
            // a little room for rounding.
            fastest = MathF.Max(fastest, MathF.Abs(_orbit.Axes.X - before) * 60);
        }

        Assert.InRange(fastest, 20, 30.01f);
        Assert.True(_camera.ToScreen(opponent.Transform.Position).X - _camera.ToScreen(_hero.Transform.Position).X > 100);
    }

    [Fact]
    public void Past_the_shoulder_of_a_tall_hero_the_view_rises_and_stands_farther_aside()
    {
        var opponent = Add("opponent", new(0, 0, 1.6f));
        _orbit.Shoulder = 1.7f;
        Step(60);
        var (eye, gap) = (_camera.Transform.Position, GapInPicture());

        _orbit.ExtraHeight = 0.4f;
        Step(60);
        // The eye rises by 1.8 for each unit of extra height, here by 0.72.
        Assert.Equal(eye.Y + 1.8f * 0.4f, _camera.Transform.Position.Y, 2);
        Assert.True(GapInPicture() > gap);

        float GapInPicture() => _camera.ToScreen(opponent.Transform.Position).X - _camera.ToScreen(_hero.Transform.Position).X;
    }

    [Fact]
    public void A_view_that_the_player_turns_is_his_until_the_fight_is_over()
    {
        var opponent = Add("opponent", new(0, 0, 1.4f)).Transform;
        _orbit.Opponent = opponent;
        Step(20);
        var turned = _orbit.Axes.X;
        Assert.NotEqual(0, turned);

        // Pushes 5 degrees against the turn, whichever way it went. Had the view reached 6, it
        // must now stay at 1 for all 200 frames.
        _orbit.AxesInput = new(-MathF.CopySign(5, turned), 0);
        Step(200);
        var wanted = turned - MathF.CopySign(5, turned);
        Assert.Equal(wanted, _orbit.Axes.X, 3);

        _orbit.Opponent = null;
        // The view is given back only after a while without an opponent. When he returns, it turns
        // by itself again.
        Step(70);
        _orbit.Opponent = opponent;
        Step(20);
        Assert.NotEqual(wanted, _orbit.Axes.X, 3);
    }

    [Fact]
    public void Another_view_is_reached_round_the_hero_and_not_through_him()
    {
        // The portrait faces the hero from the far side, so the straight way back to the orbit
        // view at z = -4.5 would lead right through him.
        var portrait = Add("portrait", new(0, 1, 4.5f));
        portrait.Transform.Rotation = Rotations.Euler(0, 180, 0);
        portrait.Add<FixedCamera>();
        Step(120);
        Assert.Equal(4.5f, _camera.Transform.Position.Z, 3);

        portrait.SetActive(false);
        var nearest = float.MaxValue;
        for (var frame = 0; frame < 80; frame++)
        {
            Step(1);
            nearest = MathF.Min(nearest, Vectors.FlatDistance(_camera.Transform.Position, _hero.Transform.Position));
            var seen = _camera.ToScreen(_hero.Transform.Position + Vector3.UnitY);
            // A positive Z means in front of the camera. The hero has to stay near the middle
            // during the whole change of views.
            Assert.True(seen.Z > 0 && MathF.Abs(seen.X - 640) < 100, $"frame {frame}: {seen}");
        }

        Assert.True(nearest > 4);
        Assert.Equal(-4.5f, _camera.Transform.Position.Z, 2);
    }

    private void Step(int frames) => _world.Loop.StepFrames(frames);

    private SceneObject Add(string name, Vector3 position = default)
    {
        var added = new SceneObject(_world, name);
        added.Transform.Position = position;
        added.SetActive(true);
        return added;
    }
}
