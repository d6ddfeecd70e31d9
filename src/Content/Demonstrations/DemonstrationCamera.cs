using Arena.Engine;
using Arena.Game.Cameras;

namespace Arena.Content.Demonstrations;

/// <summary>Keeps everybody of a demonstration in the picture, from one side.</summary>
public sealed class DemonstrationCamera(float bearing) : Component, ILateUpdate
{
    private const float FieldOfView = 34;

    /// <summary>Metres around the chests, for limbs and effects.</summary>
    private const float Margin = 1.5f;

    /// <summary>Of the picture.</summary>
    private const float HeightOverWidth = 0.62f;

    private const float Pitch = 10, Lag = 0.15f;

    private SkillDemonstration? _demonstration;
    private Vector3 _middle;
    private float _halfHeight;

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
        Follow(1);
    }

    public void LateUpdate(float deltaTime) => Follow(MathF.Min(deltaTime / Lag, 1));

    private void Follow(float share)
    {
        if (_demonstration is null || !_demonstration.Hero.IsAlive()) return;
        var (middle, extent) = _demonstration.Bounds;
        var halfHeight = MathF.Max(extent.Flat().Length() * HeightOverWidth, extent.Y) + Margin;
        (_middle, _halfHeight) = (Vector3.Lerp(_middle, middle, share), float.Lerp(_halfHeight, halfHeight, share));
        var distance = _halfHeight / MathF.Tan(FieldOfView / 2 * Angles.ToRadians);
        Transform.Rotation = Rotations.Euler(Pitch, bearing, 0);
        Transform.Position = _middle + Vector3.UnitY * 0.25f - Transform.Forward * distance;
    }
}
