namespace Arena.Content.Combat;

/// <summary>Draws the eye to a weapon while it lies on the floor.</summary>
internal sealed class PickUpGleam : Component, IUpdate
{
    private const float HighestOnFloor = 0.3f;

    public required WeaponController Weapon { get; init; }

    public required EffectPlayer Effect { get; init; }

    public void Update(float deltaTime) => Effect.IsEnabled = !Weapon.Rigidbody.IsKinematic && Transform.Position.Y < HighestOnFloor;
}
