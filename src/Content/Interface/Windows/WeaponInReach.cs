namespace Arena.Content.Interface.Windows;

/// <summary>Lights a button up while there is a weapon to pick up or to throw away.</summary>
/// <param name="look">Of the button.</param>
internal sealed class WeaponInReach(AvaliableButtonContoller look) : Component, ILateUpdate
{
    private IUnitFactory? _units;

    /// <summary>Without units the button stays lit.</summary>
    public void Construct(IUnitFactory? units = null) => _units = units;

    public void LateUpdate(float deltaTime) => look.IsActive = _units?.Player is not { Weapons: var weapons }
        || weapons.IsEquipped || weapons.WeaponsAround.Count > 0;
}
