namespace Arena.Content.Units;

/// <summary>Gives a hero's skin the set of moves in which the weapon that he has picked up points where it should.</summary>
/// <param name="casting">Makes the sets.</param>
/// <param name="body">Shows the weapon.</param>
internal sealed class WeaponPosture(Casting casting, FigureRenderer body) : Component, IUpdate
{
    private WeaponShape? _weapon;

    private IUnit? Unit => field ??= Object.GetInParents<IUnit>();

    public void Update(float deltaTime)
    {
        // His own guns have moves that are written for them.
        var weapon = Unit?.Weapons.CurrentWeapon?.Preset.SettingsForUnit is null ? null : body.Weapon;
        if (ReferenceEquals(weapon, _weapon)) return;

        // Another controller drops the triggers that are pending.
        if (Unit!.CombatManager.ActiveSkills.HasActive || Unit.CombatManager.ReactionManager.HasActive || Unit.IsDyingOrDead()) return;

        _weapon = weapon;
        Object.Require<Animator>().Controller = casting.MovesOf(body.Figure, weapon).Controller;
    }
}
