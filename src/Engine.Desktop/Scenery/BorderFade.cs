using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>
/// A border that the camera passes would stand between it and the hero: it thins out, and comes back when the camera does.
/// </summary>
internal sealed class BorderFade
{
    private const float Duration = 0.2f;

    private readonly float[] _presence = [1, 1, 1, 1];
    private float _time;

    /// <summary>How much of a border is there, from 0 to 1.</summary>
    public float PresenceOf(Side side) => _presence[(int)side];

    public void Update(Vector3 eye, float time)
    {
        // A jump in time means another scene or a cut: nothing to fade from.
        var passed = time - _time;
        var step = passed is >= 0 and < 0.5f ? passed / Duration : 1;
        _time = time;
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
