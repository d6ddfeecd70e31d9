using Arena.Engine.Interface.Clips;
using Arena.Game.Tutorial;

namespace Arena.Game.UI.Windows.TutorialPopup;

/// <summary>Stays beside its target, which may still be sliding in, or be scrolled.</summary>
public sealed class TutorialArrowView : ComponentViewBase<TutorialArrowViewModel>, ILateUpdate
{
    public const string ClipName = "TutorialArrow";

    private Rectangle? _target;
    private Vector2 _side;

    /// <summary>Its origin is the arrow's tip.</summary>
    public required Transform Arrow { get; init; }

    /// <summary>Points left as it is authored.</summary>
    public required Transform ArrowImage { get; init; }

    public required ClipPlayer Animation { get; init; }

    public bool IsVisible
    {
        set => SetVisible(value);
    }

    public void SetVisible(bool isVisible)
    {
        Animation.Stop();
        Animation[ClipName].Time = 0;
        Arrow.Object.SetActive(isVisible);
        if (isVisible) Animation.Play();
        else _target = null;
    }

    public void SnapToObject(SceneObject target, TutorialArrowPosition arrowPosition)
    {
        if (!Enum.IsDefined(arrowPosition)) return;
        (var degrees, _side) = arrowPosition switch
        {
            TutorialArrowPosition.Top => (-90, Vector2.UnitY),
            TutorialArrowPosition.TopLeft => (-45, Vector2.UnitY),
            TutorialArrowPosition.TopRight => (-135, Vector2.UnitY),
            TutorialArrowPosition.Bottom => (90, -Vector2.UnitY),
            TutorialArrowPosition.BottomLeft => (45, -Vector2.UnitY),
            TutorialArrowPosition.BottomRight => (135, -Vector2.UnitY),
            TutorialArrowPosition.Left => (0, -Vector2.UnitX),
            _ => (180, Vector2.UnitX),
        };
        Arrow.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Angles.ToRadians);

        // Turned past the vertical, the picture would stand on its head.
        ArrowImage.LocalScale = new(-1, Math.Abs(degrees) > 90 ? -1 : 1, 1);
        _target = target.Rectangle();
        Follow();
    }

    public void LateUpdate(float deltaTime) => Follow();

    private void Follow()
    {
        if (_target.IsAlive()) Arrow.Position = new(_target.CanvasArea.Center + _side * _target.Size / 2, _target.Transform.Position.Z);
    }
}
