using Arena.Game.Foundation.Objects;

namespace Arena.Game.Units.Health;

/// <summary>Lies in a level and heals the hero who comes near.</summary>
public sealed class HealthPickup : Component, ILateUpdate
{
    private ISoundsManager _sounds = null!;
    private SceneObject? _player;

    /// <summary>Health that it gives.</summary>
    public int RestoreHP { get; set; } = 1;

    public SoundKey PickupSFX { get; set; }

    /// <summary>Appears in its place.</summary>
    public Template? PickupEffect { get; set; }

    public float PickUpRange { get; set; } = 1;

    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    public void LateUpdate(float deltaTime)
    {
        // Levels are there before their hero, and the hero may change.
        if (!_player.IsAlive()) _player = World.Objects.FindWithTag(ArenaLayers.Player);
        if (_player.IsAlive() && CanTakeIt(_player)) PickUp(_player);
    }

    /// <summary>Whoever dies beside it leaves it for after his revival.</summary>
    private bool CanTakeIt(SceneObject player) =>
        Vector3.Distance(player.Transform.Position, Transform.Position) < PickUpRange && player.Get<IUnit>()?.IsDyingOrDead() != true;

    private void PickUp(SceneObject player)
    {
        if (player.Get<HealthSystem>() is { } health) health.Receive(RestoreHP);
        else World.Logger.Warning($"'{player.Name}' has no {nameof(HealthSystem)} to be healed.");
        PickupEffect?.Spawn(World, Transform.Position);
        _sounds.PlaySFXAtPosition(PickupSFX, Transform.Position);
        Object.Destroy();
    }
}
