namespace Arena.Game.Combat.Targets;

/// <summary>Marks the one target of the battle.</summary>
public interface ITargetSelector
{
    void Reset();
    void SetTarget(ISelectableTarget? selectableTarget);
}

/// <summary>Two that stand for the same thing are equal.</summary>
public interface ISelectableTarget
{
    void SetSelectState(bool isSelected);
}
