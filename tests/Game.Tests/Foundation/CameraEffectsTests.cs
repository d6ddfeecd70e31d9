/*
 * Checks the effects that a hit puts on the camera: slow motion, shake, roll and zoom. Each test
 * starts an effect on one camera object, steps the world by frames and reads the clock or the
 * camera's transform. Sixty frames make a second, so the frame counts follow from the durations,
 * with a frame or two to spare where an effect must be over.
 */
using Arena.Game.Cameras;

namespace Arena.Game.Tests.Foundation;

public class CameraEffectsTests
{
    /// <summary>
    /// Rises from 0 to half speed within a second, so the scale expected after half a second is
    /// 0.25.
    /// </summary>
    private static readonly SlowMotionSettings Slow = new() { Duration = 1, ScaleCurve = Curve.Linear((0, 0), (1, 0.5f)) };

    private readonly World _world = new();
    private readonly SceneObject _camera;
    private readonly CamSlowMotionDelay _slowMotion;

    public CameraEffectsTests()
    {
        _camera = new(_world, "camera");
        _slowMotion = _camera.Add<CamSlowMotionDelay>();
        _camera.SetActive(true);
    }

    [Fact]
    public void Slow_motion_runs_in_real_time_and_one_at_a_time()
    {
        _slowMotion.StartSlowMotion(Slow);
        // The curve starts at 0, but the scale does not go below 0.01, so slow motion is never
        // taken for a standstill.
        Assert.Equal(0.01f, _world.Clock.TimeScale);

        // Ignored because one is already running; the curve's value below shows that it took
        // nothing over.
        _slowMotion.StartSlowMotionDelay(9);
        _world.Loop.StepFrames(30);
        Assert.Equal(0.25f, _world.Clock.TimeScale, 2);

        // 30 and 32 frames pass the 60 of the effect, and normal speed is back.
        _world.Loop.StepFrames(32);
        Assert.Equal(1, _world.Clock.TimeScale);
    }

    [Fact]
    public void A_pause_outlasts_slow_motion()
    {
        _slowMotion.StartSlowMotion(Slow);
        _world.Loop.StepFrames(30);
        _world.Clock.IsPaused = true;
        _world.Loop.StepFrames(300);
        // The pause wins over the curve, even after 300 frames, far more than the effect lasts.
        Assert.Equal(0, _world.Clock.TimeScale);

        _world.Clock.IsPaused = false;
        _world.Loop.StepFrames(1);
        // The effect waited during the pause: at frame 31 of 60 the curve gives about 0.26. Had it
        // run on, the scale would be 1.
        Assert.InRange(_world.Clock.TimeScale, 0.24f, 0.27f);
    }

    [Fact]
    public void Time_never_stays_slow()
    {
        // No curve, no duration and a negative delay: each is refused, since none could run its
        // course and restore the speed.
        _slowMotion.StartSlowMotion(new() { Duration = 1 });
        _slowMotion.StartSlowMotion(Slow with { Duration = 0 });
        _slowMotion.StartSlowMotionDelay(-1);
        Assert.Equal(1, _world.Clock.TimeScale);

        _slowMotion.StartSlowMotionDelay(5);
        Assert.Equal(0.2f, _world.Clock.TimeScale);
        // Destroying the camera in the middle of the effect has to restore the speed, for nothing
        // would be left to do it later.
        _camera.Destroy();
        Assert.Equal(1, _world.Clock.TimeScale);
    }

    [Fact]
    public void A_shake_lasts_the_square_of_its_time_and_leaves_nothing()
    {
        var shake = _camera.Add<CamShake>();
        (shake.CamShakeX, shake.Multiplier) = (Curve.Constant(1), 1.5f);
        shake.Shake(2);
        // Curve 1 times strength 2 times multiplier 1.5 gives 3.
        Assert.Equal(new Vector3(3, 0, 0), _camera.Transform.LocalPosition);

        // Still at full strength after 14 frames and gone after 16, so the shake ends at about
        // 0.25 seconds, the square of 0.5.
        _world.Loop.StepFrames(14);
        Assert.Equal(3, _camera.Transform.LocalPosition.X);
        _world.Loop.StepFrames(2);
        Assert.Equal(Vector3.Zero, _camera.Transform.LocalPosition);
    }

    [Fact]
    public void A_roll_leaves_where_the_camera_looks()
    {
        // A yaw beyond 180 and a pitch other than 0 show that the roll changes neither.
        _camera.Transform.LocalRotation = Rotations.Euler(10, 300, 0);
        var roll = _camera.Add<CameraEulerShaker>();
        roll.Shake(new() { Duration = 0.5f, Scale = 4, RotateCurve = Curve.Linear((0, 0), (1, 1)) });
        // Longer than the 30 frames of the roll, so it rests at the curve's end: 1 times 4
        // degrees.
        _world.Loop.StepFrames(40);

        var (pitch, yaw,
            rolled) = (_camera.Transform.LocalEulerAngles.X, _camera.Transform.LocalEulerAngles.Y, _camera.Transform.LocalEulerAngles.Z);
        Assert.Equal((10, 300, 4), (MathF.Round(pitch, 2), MathF.Round(yaw, 2), MathF.Round(rolled, 2)));
    }

    [Fact]
    public void A_zoom_ends_where_it_began()
    {
        // Switched off so that the follower does not move the camera; only the values that the
        // zoom writes to it matter here.
        var follow = _camera.Add<CameraFollow>(follow => follow.IsEnabled = false);
        var zoom = new CameraZoomController { FollowCamera = follow };
        _camera.Add(zoom);
        zoom.Zoom(new() { Duration = 0.5f, Zoom = -2, PlayerInFocus = true, ZoomCurve = Curve.Linear((0, 0), (1, 1)) });
        _world.Loop.StepFrames(15);
        // 15 of 30 frames bring half of -2.
        Assert.True(follow is { Zoom: < -0.9f and > -1.1f, ZoomToPlayer: true });

        // A blow that asks for no zoom must not leave the view where the last one had got to.
        zoom.Zoom(new() { Duration = 0, Zoom = 5, ZoomCurve = Curve.Constant(1) });
        // Takes the first zoom past its 30 frames, after which both zoom and focus are given back.
        _world.Loop.StepFrames(17);
        Assert.True(follow is { Zoom: 0, ZoomToPlayer: false });
    }
}
