using Arena.Engine.Figures;

namespace Arena.Game.Combat.Weapons;

/// <summary>
/// In a hand a weapon is part of the figure that holds it; on the ground it is a thing of its own.
/// Things that are held only to be thrown have this and no controller.
/// </summary>
public sealed class WeaponLook : Component
{
    private FigureRenderer? _holder;
    private WeaponShape? _before;

    public required WeaponShape Held { get; init; }
    public DrawnComponent? Loose { get; init; }

    /// <summary>To be called while the weapon still hangs on the hand that it leaves.</summary>
    public void Show(bool isHeld)
    {
        if (Loose is not null) Loose.IsEnabled = !isHeld;
        if (isHeld) Take();
        else LetGo();
    }

    /// <summary>A unit gets its first weapon while it is still switched off and has no figure to show it.</summary>
    protected override void OnEnabled()
    {
        if (Object.Get<WeaponController>() is null or { IsEquipped: true }) Show(isHeld: true);
    }

    protected override void OnDestroyed() => LetGo();

    private void Take()
    {
        if (_holder is null)
        {
            _holder = Object.GetInParents<IUnitAnimator>()?.SelectedSkin;
            _before = _holder?.Weapon == Held ? null : _holder?.Weapon;
        }

        if (_holder is not null) _holder.Weapon = Held;
    }

    /// <summary>Another weapon may have taken its place meanwhile.</summary>
    private void LetGo()
    {
        if (_holder?.Weapon == Held) _holder.Weapon = _before;
        _holder = null;
    }
}
