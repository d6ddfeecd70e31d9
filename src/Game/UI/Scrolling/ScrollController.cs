using Arena.Engine.Input;

namespace Arena.Game.UI.Scrolling;

/// <summary>Watches the pointer itself, wherever it is pressed, and always comes to rest at an element.</summary>
public sealed class ScrollController : TriggerScrollController
{
    public override void CheckComponents()
    {
    }

    protected override void DefaultState()
    {
        ListenPointer();
        UpdateSelectedElement();
        LerpToElement(SelectedElementId);
    }

    protected override void MoveState()
    {
        ListenPointer();
        UpdateSelectedElement();
    }

    private void ListenPointer()
    {
        if (!World.Input.IsHeld(Key.MouseLeft))
        {
            if (Drag) EndDrag();
        }
        else if (Drag)
        {
            StartDrag();
        }
        else
        {
            BeginDrag();
        }
    }
}
