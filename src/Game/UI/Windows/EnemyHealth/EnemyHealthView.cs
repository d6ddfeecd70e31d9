/*
 * Draws one enemy's health bar and moves it after the head in canvas space. Setting the head
 * position only stores a world point: the bar itself moves when Init places it at once or
 * UpdatePosition glides it one step closer. Going off screen switches the view root and not the
 * whole object, so position updates go on while the bar is out of sight.
 */
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.UI.Windows.EnemyHealth;

public sealed class EnemyHealthView : ComponentViewBase<EnemyHealthViewModel>
{
    /// <summary>Keeps a bar from flickering at the edge of the screen.</summary>
    private const float ReturnDelay = 0.1f;

    private InterfaceCanvas? _anchorCanvas;
    private Vector3 _lastPosition;
    private Routine? _return;
    private bool _isOnScreen = true;

    /// <summary>All that can be seen.</summary>
    public required SceneObject ViewRoot { get; init; }

    public SceneObject? AttackIcon { get; set; }

    /// <summary>From the head to the bar, in metres.</summary>
    public Vector3 HeadOffset { get; set; }

    public required HealthBar HealthView { get; init; }

    /// <summary>Canvas units in a frame.</summary>
    public float MoveSpeed { get; set; } = 40;

    public float Health
    {
        set => HealthView.SetHealth(value, instant: false);
    }

    public bool HasAttackToken
    {
        set => AttackIcon?.SetActive(value);
    }

    public Vector3 HeadPosition
    {
        set => _lastPosition = value + HeadOffset;
    }

    public void Init(Vector3 position, Camera? camera)
    {
        HeadPosition = position;
        Transform.Position = UiUtility.WorldToUISpace(_anchorCanvas, _lastPosition, camera) with { Z = 0 };
    }

    public void UpdatePosition(Camera? camera)
    {
        if (camera is null || _anchorCanvas is null || !Object.IsActive) return;
        var place = UiUtility.WorldToUISpace(_anchorCanvas, _lastPosition, camera);
        SetOnScreen(place.Z > 0 && _anchorCanvas.PixelArea.Contains(new(place.X, place.Y)));
        Transform.Position = Vectors.MoveTowards(Transform.Position, place with { Z = 0 }, MoveSpeed);
    }

    protected override void OnCreated() => _anchorCanvas = Object.GetInParents<InterfaceCanvas>();

    /// <summary>A bar on its way back would otherwise wait for ever.</summary>
    protected override void OnEnabled() => ViewRoot.SetActive(_isOnScreen);

    private void SetOnScreen(bool isOnScreen)
    {
        // UpdatePosition asks this on each call, so an unchanged answer has to end here. Otherwise
        // the delay would start anew each frame and the bar would never come back.
        if (isOnScreen == _isOnScreen) return;
        _isOnScreen = isOnScreen;
        // Leaving the screen again within the delay cancels the pending return, which would
        // otherwise show a bar that is off screen.
        _return?.Stop();
        if (isOnScreen) _return = this.WaitAndStart(ReturnDelay, () => ViewRoot.SetActive(true));
        else ViewRoot.SetActive(false);
    }
}
