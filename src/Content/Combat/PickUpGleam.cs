namespace Arena.Content.Combat;

/// <summary>Draws the eye to a weapon while it lies on the floor, if the hero can pick it up.</summary>
internal sealed class PickUpGleam : Component, IUpdate
{
    private const float HighestOnFloor = 0.3f;

    private IUnitFactory? _units;

    public required WeaponController Weapon { get; init; }

    public required EffectPlayer Effect { get; init; }

    public void Construct(IUnitFactory? units = null) => _units = units;

    public void Update(float deltaTime) => Effect.IsEnabled =
        !Weapon.Rigidbody.IsKinematic && Transform.Position.Y < HighestOnFloor && _units?.Player is { } hero && CanPickUp(hero);

    private static bool CanPickUp(IUnit hero)
    {
        var skills = hero.CombatManager.ActiveSkills.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (skills[i].Family == SkillFamilies.Interaction)
                return true;
        return false;
    }
}
