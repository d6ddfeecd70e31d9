using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Scrolling.Examples;

/// <summary>An element that is clicked through the first button below it. The rest is up to the class that derives from it.</summary>
public abstract class ScrollElementButtonController : IElement
{
    public override void Init(object data)
    {
        if (Object.GetInChildren<Button>(includeInactive: true) is { } button) button.Clicked += Click;
    }
}
