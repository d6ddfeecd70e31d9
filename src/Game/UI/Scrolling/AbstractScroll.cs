namespace Arena.Game.UI.Scrolling;

public enum AligmentType
{
    Horizontal,
    Vertical,
}

public enum ScrollState
{
    Idle,
    Move,
    Default,
    MoveToNext,
    MoveToConcrete,
}

public abstract class AbstractScroll : Component
{
    /// <summary>Adds what the list needs to hear the pointer.</summary>
    public abstract void CheckComponents();

    /// <summary>Makes one element for each item, in place of those that were there.</summary>
    public abstract void InitScrollContainer<T>(IReadOnlyList<T> items) where T : notnull;
}
