namespace Arena.Content.Interface.Kit;

/// <summary>Shows a sign while a text goes on below its scroll area. A new text starts at its top.</summary>
public sealed class ScrollHint(ScrollArea area, Label text, SceneObject sign) : Component, ILateUpdate
{
    private string? _shownText;

    public void LateUpdate(float deltaTime)
    {
        if (text.Text != _shownText)
        {
            _shownText = text.Text;
            text.Rectangle.Height = text.PreferredHeight;
            area.VerticalPosition = 1;
        }

        var hidden = area.VerticalPosition * (text.Rectangle.Height - area.Object.Rectangle().Height);
        sign.SetActive(hidden > text.FontSize / 2);
    }
}
