namespace Arena.Game.UI.Windows.TutorialPopup;

/// <summary>The side of its target on which the arrow sits.</summary>
public enum TutorialArrowPosition
{
    Top,
    Bottom,
    Left,
    Right,
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
}
