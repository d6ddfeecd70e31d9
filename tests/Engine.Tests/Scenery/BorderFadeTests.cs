/*
 * Checks how much of a border is shown as the camera moves past it. The test builds a camera rig
 * and a fixed view, then repeatedly steps a frame and updates the fade with the main camera, in
 * that order, so the fade sees the camera where this frame put it.
 */
using Arena.Engine.Cameras;
using Arena.Engine.Scenery;

namespace Arena.Engine.Tests.Scenery;

public class BorderFadeTests
{
    [Theory]
    [InlineData(false, 0.5f, 0.95f)]
    [InlineData(true, 0, 0)]
    public void A_border_fades_as_the_camera_passes_it_and_is_gone_at_once_after_a_cut(bool isCut, float least, float most)
    {
        var world = new World();
        var rigObject = new SceneObject(world, "rig");
        new SceneObject(rigObject, "camera").Add<Camera>();
        var rig = rigObject.Add<CameraRig>();
        rigObject.SetActive(true);
        var view = new SceneObject(world, "view");
        view.Add<FixedCamera>();
        view.SetActive(true);
        var fade = new BorderFade();
        Step();
        Step();
        Assert.Equal(1, fade.PresenceOf(Side.East));

        // Two units beyond the east border. One step later the border must be partly faded,
        // between 0.5 and 0.95, unless the rig was cut: then it must be at 0 already.
        view.Transform.Position = Side.East.Point(0, outward: 2);
        if (isCut) rig.Cut();
        Step();
        Assert.InRange(fade.PresenceOf(Side.East), least, most);
        Assert.Equal(1, fade.PresenceOf(Side.West));

        // Thirty more frames are enough for the gradual fade to reach exactly 0, not merely come
        // close.
        for (var frame = 0; frame < 30; frame++) Step();
        Assert.Equal(0, fade.PresenceOf(Side.East));

        void Step()
        {
            world.Loop.StepFrames(1);
            fade.Update(world.Drawing.MainCamera!);
        }
    }
}
