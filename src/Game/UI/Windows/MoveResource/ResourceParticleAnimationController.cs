using Arena.Game.Foundation.Pools;

namespace Arena.Game.UI.Windows.MoveResource;

/// <summary>Gives each flying icon a way of its own. Ranges are least and most.</summary>
public sealed class ResourceParticleAnimationController : Component
{
    public required ProgressivePool ParticlePool { get; init; }
    public required Vector2 Stage1Duration { get; init; }
    public required Curve[] Stage1Curves { get; init; }
    public float RadiusScale { get; init; } = 2;
    public required Vector2 Stage2Duration { get; init; }
    public required Curve[] Stage2Curves { get; init; }

    /// <summary>At the start and at the end of the flight.</summary>
    public required Vector2 Stage2Scale { get; init; }

    /// <param name="angle">Direction of the burst, in degrees.</param>
    public void CreateParticle(MoveResourcesConfig flight, float radius, float angle, Action onArrival)
    {
        var (start, random) = (flight.SourcePoint.Position, World.CosmeticRandom);
        var (sine, cosine) = MathF.SinCos(angle * Angles.ToRadians);
        var config = new ResourceParticleAnimationConfig(
            Stage1Duration.GetRandom(random), start + new Vector3(cosine, sine, 0) * RadiusScale * radius, random.Pick(Stage1Curves),
            Stage2Duration.GetRandom(random), random.Pick(Stage2Curves), Stage2Scale, flight.TargetPoint);
        var particle = (ResourceParticle)ParticlePool.Spawn(start, Quaternion.Identity);
        particle.Icon.Sprite = flight.ResourceIcon;
        particle.Init(onArrival, config);
    }
}
