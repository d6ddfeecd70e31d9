namespace Arena.Content.Units;

/// <summary>
/// An enemy's round shadow is there as far as he is: it grows with him on his way in. While he blinks it would be a dark hole in the floor.
/// </summary>
internal sealed class ShadowPresence : UnitComponent, ILateUpdate
{
    public void LateUpdate(float deltaTime)
    {
        if (Unit.Animator.SelectedSkin is not { } figure) return;
        var presence = figure.IsVisible ? figure.Material.GetFloat(FigureRenderer.Opacity) : 0;
        Unit.Shadow?.Transform.LocalScale = Transform.LocalScale * presence;
    }
}
