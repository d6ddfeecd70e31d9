namespace Arena.Game.UI.Scrolling;

/// <summary>An element of a list that comes to rest at one of its elements.</summary>
public abstract class IElement : Component
{
    public bool IsSelected { get; set; }

    public virtual void Init(object data)
    {
    }

    public abstract void Select();
    public abstract void UnSelect();
    public abstract void Click();
    public abstract void UpdateState();

    /// <param name="distance">1 is the distance between two neighbours.</param>
    public abstract void UpdateDistanceToCenter(float distance);
}
