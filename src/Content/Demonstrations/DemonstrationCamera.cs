using Arena.Engine;
using Arena.Game.Cameras;

namespace Arena.Content.Demonstrations;

/// <summary>Keeps everybody of a demonstration in the picture, from one side.</summary>
public sealed class DemonstrationCamera(float bearing) : Component, ILateUpdate
{
    private const float FieldOfView = 34;

    private const float Pitch = 12;

    /// <summary>Seconds. It makes room quickly, and takes its time to come closer again.</summary>
    private const float PanLag = 0.12f, BackLag = 0.1f, CloseLag = 0.35f;

    /// <summary>An enemy who is further from the hero than this leaves the picture, so that the hero stays large.</summary>
    private const float Reach = 9;

    /// <summary>Metres beside and above the chests, for limbs and effects.</summary>
    private static readonly Vector2 Margin = new(1.2f, 1.45f);

    private SkillDemonstration? _demonstration;
    private Vector3 _middle;
    private float _distance;

    public Camera Camera => Object.Require<Camera>();

    /// <param name="world">The training ground's.</param>
    /// <param name="side">Degrees from behind the hero round to his right.</param>
    public static DemonstrationCamera Place(World world, float side)
    {
        var stand = new SceneObject(world, "demonstration camera");
        var camera = new DemonstrationCamera(-side);
        stand.Add(new Camera { FieldOfView = FieldOfView });
        stand.Add<CamSlowMotionDelay>();
        stand.Add(camera);
        stand.SetActive(true);
        return camera;
    }

    public void Watch(SkillDemonstration demonstration)
    {
        _demonstration = demonstration;
        Follow(seconds: float.MaxValue);
    }

    public void LateUpdate(float deltaTime) => Follow(deltaTime);

    private void Follow(float seconds)
    {
        if (_demonstration is null || !_demonstration.Hero.IsAlive()) return;
        Transform.Rotation = Rotations.Euler(Pitch, bearing, 0);
        var hero = _demonstration.Hero.Body.ColliderCenter;
        var (low, high) = (Vector3.Zero, Vector3.Zero);
        for (var i = 0; i < _demonstration.Enemies.Count; i++)
        {
            var way = _demonstration.Enemies[i].Body.ColliderCenter - hero;
            var seen = Vector3.Transform(way * (Reach / MathF.Max(Reach, way.Length())), Quaternion.Inverse(Transform.Rotation));
            (low, high) = (Vector3.Min(low, seen), Vector3.Max(high, seen));
        }

        var half = (high - low) / 2;
        var halfHeight = MathF.Max((half.X + Margin.X) / Camera.Aspect, half.Y + Margin.Y);
        var distance = halfHeight / MathF.Tan(FieldOfView / 2 * Angles.ToRadians) + half.Z / 2;
        _middle = Vector3.Lerp(_middle, hero + Vector3.Transform(low + half, Transform.Rotation), MathF.Min(1, seconds / PanLag));
        _distance = float.Lerp(_distance, distance, MathF.Min(1, seconds / (distance > _distance ? BackLag : CloseLag)));
        Transform.Position = _middle + Vector3.UnitY * 0.1f - Transform.Forward * _distance;
    }
}
