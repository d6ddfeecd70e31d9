namespace Arena.Game.UI.Scrolling.Examples;

/// <summary>An element that ignores all that it is told: a start for one of your own.</summary>
public class ScrollElementExampleController : IElement
{
    public override void Select()
    {
    }

    public override void UnSelect()
    {
    }

    public override void Click()
    {
    }

    public override void UpdateState()
    {
    }

    public override void UpdateDistanceToCenter(float distance)
    {
    }
}
