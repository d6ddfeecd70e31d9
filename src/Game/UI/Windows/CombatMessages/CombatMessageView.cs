using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.UI.Windows.CombatMessages;

/// <summary>One word that flies, fades and is gone.</summary>
[UpdateOrder(AfterCamera)]
public sealed class CombatMessageView : ComponentViewBase<CombatMessageViewModel>, IRigUpdate
{
    private const int AfterCamera = 100;

    private MessageViewSettings _viewSettings = null!;
    private InterfaceCanvas? _canvas;
    private Camera? _worldCamera;
    private Vector3 _startPosition;
    private Vector3 _finalPosition;
    private Vector3 _currentPosition;
    private float _finalRoll;
    private CoroutineContainer? _flight;

    /// <summary>Canvas units in a frame.</summary>
    public float MoveSpeed { get; set; } = 4;

    public Label? Label { get; set; }

    /// <summary>Where the word is drawn towards.</summary>
    private Vector3 Place => UiUtility.WorldToUISpace(_canvas, _currentPosition, _worldCamera) with { Z = 0 };

    public void Setup(MessageViewSettings viewSettings, int value, Vector3 worldPosition, Vector3 hitDirection)
    {
        Object.SetActive(false);
        _viewSettings = viewSettings;
        _worldCamera = World.Drawing.MainCamera;
        _canvas = Object.GetInParents<InterfaceCanvas>();
        if (Label is not null) Label.Text = string.Format(viewSettings.MessageFormat, value);
        _startPosition = _currentPosition = worldPosition;
        _finalPosition = worldPosition + GetRandomOffset(hitDirection);
        _finalRoll = viewSettings.Rotation.GetRandom(World.CosmeticRandom);
    }

    public void StartMovement()
    {
        Object.SetActive(true);
        Transform.Position = Place;

        // Not on the label itself: hiding the popup would stop the flight, and the label would stay for ever.
        _flight = new(World);
        _flight.Start(World.StartLerp(_viewSettings.Lifetime.GetRandom(World.CosmeticRandom), Fly, Object.Destroy));
    }

    public void UpdateRig(float unscaledDeltaTime)
    {
        if (!World.Clock.IsPaused) Transform.Position = Vectors.MoveTowards(Transform.Position, Place, MoveSpeed);
    }

    protected override void OnDisposed() => _flight?.Stop();

    private void Fly(float share)
    {
        _currentPosition = Vector3.Lerp(_startPosition, _finalPosition, Share(_viewSettings.MoveCurve, share));
        Transform.Rotation = Rotations.Euler(0, 0, _finalRoll * Share(_viewSettings.RotateCurve, share));
        var size = _viewSettings.Size;
        Transform.LocalScale = new(size.X + (size.Y - size.X) * Share(_viewSettings.SizeCurve, share));
        if (Label is not null) Label.Color = _viewSettings.TextColor.At(share);
    }

    /// <summary>Along the hit and up, turned aside by one of two ranges.</summary>
    private Vector3 GetRandomOffset(Vector3 hitDirection)
    {
        var (offset, turns) = (_viewSettings.MoveOffset, _viewSettings.MoveHorizontalRotations);
        var share = World.CosmeticRandom.Range(0, 1f);
        var distance = offset.X + (offset.Y - offset.X) * share;
        var height = offset.Z + (offset.W - offset.Z) * share;
        var range = World.CosmeticRandom.Chance(0.5f) ? new Vector2(turns.X, turns.Y) : new(turns.Z, turns.W);
        var yaw = range.GetRandom(World.CosmeticRandom);
        return Vector3.Transform(new(hitDirection.X * distance, height, hitDirection.Z * distance), Rotations.Euler(0, yaw, 0));
    }

    private static float Share(Curve curve, float share) => Math.Clamp(curve.At(share), 0, 1);
}
