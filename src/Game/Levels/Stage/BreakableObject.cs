using Arena.Game.Foundation.Objects;

namespace Arena.Game.Levels.Stage;

/// <summary>A thing that stands in the way until somebody hits it.</summary>
public sealed class BreakableObject : Component, IDamagable
{
    private const float ItemSpeed = 8;

    private ISoundsManager _sounds = null!;
    private Container _container = null!;

    public SoundKey HitSFX { get; set; }

    /// <summary>Takes its place.</summary>
    public Template? DestroyedGO { get; set; }

    /// <summary>What is left looks north or south, after the side that the hit came from.</summary>
    public bool OrientToImpactDir { get; set; }

    /// <summary>May jump out of it. Has a rigid body.</summary>
    public Template? SpawnItem { get; set; }

    /// <summary>In percent.</summary>
    public float SpawnChance { get; set; } = 100;

    public bool DestroyOnHit { get; set; }

    public void Construct(ISoundsManager sounds, Container container) => (_sounds, _container) = (sounds, container);

    public void TakeHit(DamageObject damageObject)
    {
        // One blow may find several of its colliders, or come with others in the same frame.
        if (!this.IsAlive()) return;
        _sounds.PlaySFXAtPosition(HitSFX, Transform.Position);
        if (DestroyedGO is not null) LeaveRemains(DestroyedGO, damageObject);
        if (SpawnItem is not null && SpawnChance > World.Random.Range(0, 100)) ThrowOut(SpawnItem);
        if (DestroyOnHit) Object.Destroy();
    }

    protected override void OnStart() => Object.Layer = World.Layers[ArenaLayers.DestroyableObject];

    private void LeaveRemains(Template remains, DamageObject hit)
    {
        var left = Spawn(remains);
        if (OrientToImpactDir && hit.TemporaryData.Inflictor is { } inflictor)
            left.Transform.Rotation = Rotations.Look(inflictor.Body.Position.X >= Transform.Position.X ? Vector3.UnitZ : -Vector3.UnitZ);
    }

    private void ThrowOut(Template item) => Spawn(item).Require<Rigidbody>().Velocity = Vector3.UnitY * ItemSpeed;

    private SceneObject Spawn(Template template)
    {
        var spawned = _container.Build(template);
        spawned.Transform.Position = Transform.Position;
        spawned.SetActive(true);
        return spawned;
    }
}
