/*
 * Checks that figures and props thin out while they block the view of those the camera follows,
 * and come back afterwards. The constructor sets up a hero at the origin, a camera rig and an
 * orbit view behind him; the tests then place something, step the world and read its Presence,
 * where 1 is fully there and 0 is gone. Presence changes over several frames, so most checks come
 * after enough steps for it to settle.
 */
using Arena.Engine.Cameras;
using Arena.Engine.Scenery;
using Arena.Engine.Tests.Figures;

namespace Arena.Engine.Tests.Cameras;

public class ClearSightTests
{
    private readonly World _world = new();
    private readonly SceneObject _hero;
    private readonly OrbitCamera _orbit;

    public ClearSightTests()
    {
        _hero = Add("hero", Vector3.Zero);
        var rig = new SceneObject(_world, "rig");
        new SceneObject(rig, "camera").Add<Camera>();
        rig.Add<CameraRig>();
        rig.SetActive(true);
        var view = new SceneObject(_world, "view");
        // The target and the obstacles are set before the view is switched on, so its first frame
        // already has both.
        _orbit = view.Add<OrbitCamera>(orbit => (orbit.Follow, orbit.Obstacles) = (_hero.Transform, LayerMask.All));
        view.SetActive(true);
    }

    /// <summary>
    /// The eye stands behind the hero on the negative z side. A figure at z = -2 is therefore in
    /// the way at x = 0 but not at x = 1.5, and one at z = 2 is beyond him.
    /// </summary>
    [Theory]
    [InlineData(0, -2, true, "between them")]
    [InlineData(1.5f, -2, false, "beside the way")]
    [InlineData(0, 2, false, "behind the hero")]
    [InlineData(0.9f, -4, true, "right before the eye")]
    public void A_figure_thins_out_as_long_as_it_is_in_the_way(float x, float z, bool isThinned, string where)
    {
        var other = Add(where, new(x, 0, z));
        _world.Loop.StepFrames(30);
        Assert.Equal(isThinned, PresenceOf(other) < 0.6f);
        Assert.Equal(1, PresenceOf(_hero));

        other.Transform.Position = new(5, 0, 5);
        _world.Loop.StepFrames(30);
        Assert.Equal(1, PresenceOf(other));
    }

    [Fact]
    public void A_figure_right_before_the_eye_is_gone_and_comes_back_without_flickering()
    {
        var other = Add("passer-by", new(0.9f, 0, -4));
        _world.Loop.StepFrames(30);
        Assert.Equal(0, PresenceOf(other));

        for (var frame = 0; frame < 240; frame++)
        {
            var before = PresenceOf(other);
            // The figure drifts from x = 0.9 to about 3.3. The sine makes its steps uneven, from
            // almost nothing to nearly 0.02, which would show up any flicker at the border.
            other.Transform.Position = new(0.9f + frame * 0.01f + MathF.Sin(frame) * 0.01f, 0, -4);
            _world.Loop.StepFrames(1);
            // At most 0.06 a frame means that coming back from 0 to 1 takes at least 17 frames.
            Assert.Equal(before, PresenceOf(other), 0.06f);
        }

        Assert.Equal(1, PresenceOf(other));
    }

    [Fact]
    public void Who_stands_before_the_second_of_two_thins_out_and_neither_of_the_two()
    {
        var victim = Add("victim", new(4, 0, 0));
        var bystander = Add("bystander", new(4, 0, -2));
        var view = new SceneObject(_world, "view of two");
        // This eye looks along x = 4, where the bystander stands right before the victim. From the
        // orbit view near x = 0 he would be in nobody's way, so the rig must have moved here
        // before the checks; hence the 90 frames.
        view.Transform.Position = new(4, 1.3f, -5);
        view.Add(new ViewOfTwo(_hero.Transform, victim.Transform));
        view.SetActive(true);
        _world.Loop.StepFrames(90);
        Assert.InRange(PresenceOf(bystander), 0, 0.6f);
        Assert.Equal(1, PresenceOf(victim));
        Assert.Equal(1, PresenceOf(_hero));
    }

    [Fact]
    public void A_thing_that_flies_past_the_eye_is_gone_while_it_would_fill_the_picture()
    {
        var flask = new SceneObject(_world, "flask");
        // It draws nothing, as the test needs just the renderer's Presence.
        var look = new PropRenderer(static _ => { });
        flask.Add(look);
        flask.SetActive(true);
        _world.Loop.StepFrames(2);
        // The pose is read after two steps, once the rig has placed the camera.
        var eye = _world.Drawing.MainCamera!.Transform;

        flask.Transform.Position = eye.Position + eye.Forward * 0.5f;
        // One frame has to be enough here: this close, a slow fade would fill the picture for a
        // while.
        _world.Loop.StepFrames(1);
        Assert.Equal(0, look.Presence);

        flask.Transform.Position = eye.Position + eye.Forward * 3;
        _world.Loop.StepFrames(30);
        Assert.Equal(1, look.Presence);
    }

    [Fact]
    public void A_thing_before_the_hero_thins_out_where_the_view_looks_past_his_shoulder()
    {
        // With the eye straight behind the hero the line of sight would run along x = 0 and miss
        // the crate, which is 0.6 wide around x = 0.7 and so begins at 0.4. The shoulder moves the
        // line onto it.
        _orbit.Shoulder = 1.7f;
        var crate = new SceneObject(_world, "crate");
        crate.Transform.Position = new(0.7f, 0, -2);
        var look = new PropRenderer(static _ => { });
        crate.Add(look);
        crate.Add(new BoxCollider { Size = new(0.6f, 5, 0.6f) });
        crate.SetActive(true);
        _world.Loop.StepFrames(30);
        Assert.InRange(look.Presence, 0.3f, 0.6f);
    }

    private static float PresenceOf(SceneObject figure) => figure.Require<FigureRenderer>().Presence;

    private SceneObject Add(string name, Vector3 position)
    {
        var added = new SceneObject(_world, name);
        added.Transform.Position = position;
        added.Add(new FigureRenderer(new("Somebody", new PlainCostume())));
        added.SetActive(true);
        return added;
    }

    /// <summary>
    /// A view that stays where its object was put, since Move does nothing. It names two followed
    /// transforms, and neither of them may thin out.
    /// </summary>
    private sealed class ViewOfTwo(Transform first, Transform second) : VirtualCamera
    {
        public override Vector3? Subject => null;
        public override Transform? Followed => first;
        public override Transform? AlsoFollowed => second;

        protected override void Move(float unscaledDeltaTime)
        {
        }
    }
}
