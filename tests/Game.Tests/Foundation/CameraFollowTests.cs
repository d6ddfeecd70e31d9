/*
 * Checks how the following camera picks its distance from the picture's aspect, keeps a moving
 * target in view and stops at the level's edge. The last two tests put a target and a camera into
 * a real world, step it and ask the camera where the target appears.
 */
using Arena.Engine.Drawing;
using Arena.Game.Cameras;

namespace Arena.Game.Tests.Foundation;

public class CameraFollowTests
{
    [Theory]
    [InlineData(1, 10)]
    [InlineData(1.75f, 9)]
    [InlineData(2, 8)]
    [InlineData(9, 8)]
    public void The_distance_follows_from_the_shape_of_the_picture(float aspect, float depth)
    {
        // Listed with the wider shape first, so order must not matter. Between the entries depth
        // is interpolated: 1.75 lies midway between 1.5 and 2, so it is 9. Beyond them the nearest
        // entry holds.
        var settings = new ScreenResolutionSettings([new(2, new(8, 0, 0, default)), new(1.5f, new(10, 0, 0, default))]);
        Assert.Equal(depth, settings.GetOffsetSettings(aspect).Depth);
    }

    [Fact]
    public void A_runner_stays_in_the_picture_and_the_view_within_the_level()
    {
        var world = new World();
        var runner = new SceneObject(world, "runner");
        runner.SetActive(true);
        var eye = new SceneObject(world, "camera");
        var camera = eye.Add<Camera>();
        var follow = eye.Add<CameraFollow>(follow => (follow.Target, follow.MaxRight) = (runner, 30));
        eye.SetActive(true);
        for (var frame = 0; frame < 240; frame++)
        {
            // Runs right by 0.1 a frame and bobs, 20 frames up and 20 down.
            runner.Transform.Position += new Vector3(0.1f, frame % 40 < 20 ? 0.05f : -0.05f, 0);
            world.Loop.StepFrames(1);
            // The first three frames are left out, as the camera is still finding the runner.
            if (frame > 2) Assert.True(camera.InCameraView(runner.Transform.Position, 0.9f, 0.9f), $"frame {frame}");
        }

        // Far beyond MaxRight, so the view must stop with its right edge at 30.
        runner.Transform.Position = new(60, 0, 0);
        world.Loop.StepFrames(200);
        Assert.Equal(30, follow.AreaBounds.XMax, 1);
    }

    [Fact]
    public void The_first_frame_puts_the_target_where_the_zones_lie()
    {
        var world = new World();
        var runner = new SceneObject(world, "runner");
        runner.Transform.Position = new(20, 7, 0);
        var eye = new SceneObject(world, "eye");
        var camera = eye.Add<Camera>();
        // Without a vertical offset the target's own position is framed, which keeps the expected
        // numbers simple.
        eye.Add(new CameraFollow { Target = runner, TargetVerticalOffset = 0, EmptyZoneSettings = new(0.25f, 0.5f, 0, 0, 1, 1) });
        eye.SetActive(true);

        world.Loop.StepFrames(1);

        var seen = camera.ToScreen(runner.Transform.Position);
        // A zone of 0.25 puts the target at 0.75 of the width, measured from the left.
        Assert.Equal(1 - 0.25f, seen.X / camera.PictureSize.X, 0.02f);
        Assert.Equal(0.5f, seen.Y / camera.PictureSize.Y, 0.02f);
    }
}
