namespace Arena.Game.Combat.Targets;

public sealed record SelectableUnit(IUnit Unit) : ISelectableTarget
{
    public void SetSelectState(bool isSelected)
    {
        if (Unit.IsAlive()) Unit.Animator.SetOutline(isSelected);
    }
}
