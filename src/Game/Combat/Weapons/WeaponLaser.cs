/*
 * Draws a laser line from its own position straight ahead and ends it at the first player hit or
 * at the maximum distance. Switching IsOn resets the line, shows or hides it and starts a short
 * routine that changes its width. While it is on, LateUpdate casts a ray in each frame and moves
 * both the line and the end marker.
 */
using Arena.Engine.Effects;
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Combat.Weapons;

/// <summary>Shows the hero that somebody aims at him.</summary>
public sealed class WeaponLaser : Component, ILateUpdate
{
    private const float ShowDuration = 0.1f;

    /// <summary>The line ends a little inside the hero.</summary>
    private const float Depth = 0.25f;

    private readonly RayHit[] _hits = new RayHit[8];
    private LayerMask _hitLayers;
    private float _maxDistance = 100;
    /// <summary>
    /// Full width, read once in OnCreated before the routine scales it.
    /// </summary>
    private float _startWidth;
    private bool _isOn;
    private Routine? _changingWidth;

    public required LineDrawer Laser { get; init; }

    /// <summary>Marks the end of the line.</summary>
    public Transform? LaserEndPointObject { get; init; }

    /// <summary>Where the laser last struck the hero.</summary>
    public Vector3 HitPos { get; private set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            _isOn = value;
            // Both ends collapse to one point, so the line from the last use is not seen before
            // LateUpdate sets new ones.
            Laser.SetPoints(Vector3.Zero, Vector3.Zero);
            Laser.IsEnabled = value;
            LaserEndPointObject?.Object.SetActive(value);
            // Two routines at once would both write the width.
            _changingWidth?.Stop();
            _changingWidth = StartRoutine(ChangeWidth(value ? 0 : 1, value ? 1 : 0));
        }
    }

    public void SetMaxDistance(float distance) => _maxDistance = distance;

    public void LateUpdate(float deltaTime)
    {
        if (!_isOn) return;
        var from = Transform.Position;
        var to = GetLaserHit();
        // The line never slopes down: from a height of 1.2, a hit at 0.9 is drawn at 1.2. HitPos
        // keeps the real point.
        to.Y = MathF.Max(to.Y, from.Y);
        Laser.SetPoints(from, to);
        if (LaserEndPointObject is not null) LaserEndPointObject.Position = to;
    }

    protected override void OnCreated()
    {
        _hitLayers = World.Layers.Mask(ArenaLayers.Player, ArenaLayers.SkillUsing);
        _startWidth = Laser.StartWidth;
        Laser.IsEnabled = _isOn;
        LaserEndPointObject?.Object.SetActive(_isOn);
    }

    private Vector3 GetLaserHit()
    {
        var direction = Transform.Forward;
        var count = World.Physics.RayAll(Transform.Position, direction, _maxDistance, _hitLayers, _hits);
        for (var i = 0; i < count; i++)
        {
            // Hits on the mask's other objects don't end the line. Without a player among the
            // hits, HitPos keeps its last value.
            if (_hits[i].Object.Tag != ArenaLayers.Player) continue;
            HitPos = _hits[i].Point;
            return HitPos + direction * Depth;
        }

        return Transform.Position + direction * _maxDistance;
    }

    private IEnumerator ChangeWidth(float from, float to)
    {
        var time = 0f;
        while (time <= ShowDuration)
        {
            time += World.Clock.DeltaTime;
            // The last step overshoots, for example 0.106 / 0.1 = 1.06, and the cap makes it end
            // exactly on the target width.
            Laser.StartWidth = _startWidth * float.Lerp(from, to, Math.Min(time / ShowDuration, 1));
            yield return null;
        }
    }
}
