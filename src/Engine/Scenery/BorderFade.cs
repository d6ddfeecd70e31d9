using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>
/// A border that the camera passes would stand between it and the hero: it thins out, and comes back when the camera does.
/// </summary>
public sealed class BorderFade
{
    private const float Duration = 0.2f;

    private readonly float[] _presence = [1, 1, 1, 1];
    private double _time;
    private int _cuts;

    /// <summary>How much of a border is there, from 0 to 1.</summary>
    public float PresenceOf(Side side) => _presence[(int)side];

    /// <summary>The same for all four, in their order.</summary>
    public Vector4 Presence => new(_presence);

    /// <summary>In real time, since a camera moves on while a blow slows the world down.</summary>
    public void Update(Camera camera)
    {
        var eye = camera.Transform.Position;
        var time = camera.World.Clock.UnscaledTime;

        // A jump in time means another scene. After that, and after a cut, there is nothing to fade from.
        var passed = (float)(time - _time);
        var step = camera.Cuts == _cuts && passed is >= 0 and < 0.5f ? passed / Duration : 1;
        (_time, _cuts) = (time, camera.Cuts);
        foreach (var side in Sides.All)
        {
            var change = SceneryView.IsBeyond(eye, side) ? -step : step;
            _presence[(int)side] = Math.Clamp(_presence[(int)side] + change, 0, 1);
        }
    }

    /// <summary>Leaves out the borders that are not fully there.</summary>
    public SceneryGroups Without(SceneryGroups groups)
    {
        foreach (var side in Sides.All)
            if (PresenceOf(side) < 1)
                groups = groups.Without(SceneryGroups.BorderOf(side));
        return groups;
    }

    /// <summary>Whether something stands in a border that is not fully there.</summary>
    public bool Hides(Vector3 position)
    {
        foreach (var side in Sides.All)
            if (PresenceOf(side) < 1 && Vector3.Dot(position, side.Outward()) > ArenaScenery.HalfWidth - 0.3f)
                return true;
        return false;
    }
}
