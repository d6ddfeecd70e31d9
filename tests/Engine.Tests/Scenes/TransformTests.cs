/*
 * Pins the conventions and the arithmetic of transforms: the handedness of the axes, places
 * relative to a parent, version counting and input without a usable size or direction. Expected
 * numbers are chosen so that they can be worked out by hand with turns of 90 degrees. Vectors are
 * compared with a small tolerance, as sines and cosines don't come out exact.
 */
namespace Arena.Engine.Tests.Scenes;

public class TransformTests
{
    private readonly TestWorld _test = new();

    [Fact]
    public void The_world_is_left_handed()
    {
        var transform = _test.Object().Transform;
        // Angles are in degrees. A positive turn about Y takes forward from +Z to +X, and right
        // from +X to -Z.
        transform.EulerAngles = new(0, 90, 0);
        AssertNear(Vector3.UnitX, transform.Forward);
        AssertNear(-Vector3.UnitZ, transform.Right);

        // A positive turn about X lowers the nose, so forward points down and up points to +Z.
        transform.EulerAngles = new(90, 0, 0);
        AssertNear(-Vector3.UnitY, transform.Forward);
        AssertNear(Vector3.UnitZ, transform.Up);
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_or_the_local_one()
    {
        var parent = _test.Object("parent");
        parent.Transform.Position = new(10, 0, 0);
        parent.Transform.EulerAngles = new(0, 90, 0);
        parent.Transform.LocalScale = new(2);
        var child = _test.Object("child");
        child.Transform.Position = new(10, 1, 4);

        child.SetParent(parent);
        AssertNear(new(10, 1, 4), child.Transform.Position);
        // The child is (0, 1, 4) away from the parent. Undoing the turn gives (-4, 1, 0), and
        // dividing by the scale of 2 gives (-2, 0.5, 0). The local scale becomes 0.5 to keep a
        // world scale of 1.
        AssertNear(new(-2, 0.5f, 0), child.Transform.LocalPosition);
        AssertNear(Vector3.One, child.Transform.Scale);

        // Now the local numbers are kept and become the world's, so the child jumps and shrinks to
        // half its size.
        child.SetParent(null, keepWorldPlace: false);
        AssertNear(new(-2, 0.5f, 0), child.Transform.Position);
        AssertNear(new(0.5f), child.Transform.Scale);
    }

    [Fact]
    public void Children_follow_and_every_change_counts()
    {
        var parent = _test.Object("parent");
        var child = new SceneObject(parent, "child").Transform;
        child.LocalPosition = new(0, 0, 1);
        var version = child.Version;
        parent.Transform.EulerAngles = new(0, 90, 0);
        // Turning the parent must change the child's version too, or whoever compares versions
        // would keep an outdated place.
        Assert.NotEqual(version, child.Version);
        AssertNear(new(1, 0, 0), child.Position);

        version = child.Version;
        parent.Transform.Position = new(0, 2, 0);
        // Moved twice without a read of the child in between. The child must end up with the
        // second place, not the first.
        parent.Transform.Position = new(0, 3, 0);
        Assert.NotEqual(version, child.Version);
        AssertNear(new(1, 3, 0), child.Position);
        AssertNear(new(0, 0, 1), parent.Transform.ToLocalPoint(child.Position));
    }

    [Fact]
    public void A_parent_without_size_spoils_no_number()
    {
        var parent = _test.Object("parent");
        var child = _test.Object("child");
        // Keeping the world place would mean dividing by this zero, and an infinity or NaN stored
        // in the child would outlast the parent's return to normal size.
        parent.Transform.LocalScale = Vector3.Zero;
        child.SetParent(parent);
        child.Transform.Position = new(1, 2, 3);
        parent.Transform.LocalScale = Vector3.One;
        // One bad component makes the length bad, so this checks all three at once.
        Assert.True(float.IsFinite(child.Transform.Position.Length()));
        Assert.True(float.IsFinite(child.Transform.Scale.Length()));
    }

    [Fact]
    public void A_forward_without_length_leaves_the_rotation_alone()
    {
        var transform = _test.Object().Transform;
        transform.EulerAngles = new(0, 30, 0);
        // Too short to give a direction, though not exactly zero. Normalising it could spoil the
        // rotation, so the old one has to stay.
        transform.Forward = new(0, 0, 9e-6f);
        AssertNear(new(0, 30, 0), transform.EulerAngles);
        // The default quaternion is all zeros and describes no rotation, so it is taken as the
        // identity.
        transform.Rotation = default;
        Assert.Equal(Quaternion.Identity, transform.Rotation);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, not {actual}");
}
