namespace Arena.Game.Combat.Targets;

public sealed class TargetSelector : ITargetSelector
{
    private ISelectableTarget? _target;

    public void Reset() => SetTarget(null);

    public void SetTarget(ISelectableTarget? selectableTarget)
    {
        if (Equals(_target, selectableTarget)) return;
        var previous = _target;
        _target = selectableTarget;
        previous?.SetSelectState(false);
        selectableTarget?.SetSelectState(true);
    }
}
