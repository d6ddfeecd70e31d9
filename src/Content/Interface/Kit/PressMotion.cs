/*
 * Turns the button's state into movement, frame by frame. Update works out _pressed and _raised,
 * and Show applies them to the body, shadow and glow. Body must be set before OnCreated, which
 * already calls Show.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>A pressed button goes down onto its own shadow, and springs back when it is let go.</summary>
public sealed class PressMotion : Component, IUpdate
{
    private const float DownDuration = 0.05f;
    private const float UpDuration = 0.18f;
    private const float Shrinking = 0.04f;
    private const float HoverGrowth = 0.04f;
    private const float HoverGlow = 0.2f;

    private static readonly Func<float, float> Spring = Ease.OutBack(2.6f);

    private Button _button = null!;
    private Shadow? _shadow;
    private Vector2 _distance;
    private float _pressed;
    private float _raised;
    /// <summary>
    /// Starting at UpDuration means that no release is under way.
    /// </summary>
    private float _time = UpDuration;
    private bool _isDown;

    /// <summary>What moves.</summary>
    public Rectangle Body { get; set; } = null!;

    /// <summary>White over the button's face, shown under the pointer.</summary>
    public Image? Glow { get; set; }

    public void Update(float deltaTime)
    {
        var seconds = World.Clock.UnscaledDeltaTime;
        var isDown = _button.State == ButtonLookState.Pressed;
        // Hover fades in or out in a twelfth of a second and stops at exactly 0 or 1, which lets
        // the next line compare for equality.
        var raised = _button.State == ButtonLookState.Hovered ? Math.Min(1, _raised + seconds * 12) : Math.Max(0, _raised - seconds * 12);
        if (isDown == _isDown && _time >= UpDuration && raised == _raised) return;
        if (isDown != _isDown) (_isDown, _time) = (isDown, 0);
        // Reads the shadow only at rest, as a change begins. During a press Show has shortened it,
        // and reading it then would shrink the travel each time.
        if (_pressed == 0 && _time == 0) _distance = _shadow?.Distance ?? Vector2.Zero;
        _time += seconds;
        _raised = raised;
        // On release the spring passes 1, so _pressed dips below 0 and the body briefly overshoots
        // its resting place.
        _pressed = isDown ? Math.Min(1, _time / DownDuration) : _time >= UpDuration ? 0 : 1 - Spring(_time / UpDuration);
        Show();
    }

    protected override void OnCreated()
    {
        _button = Object.Require<Button>();
        _shadow = Object.Get<Shadow>();
        _distance = _shadow?.Distance ?? Vector2.Zero;
        Show();
    }

    /// <summary>
    /// Returns to rest without motion, so the button does not reappear half pressed and its shadow
    /// has its full distance again.
    /// </summary>
    protected override void OnDisabled()
    {
        (_pressed, _raised, _time, _isDown) = (0, 0, UpDuration, false);
        Show();
    }

    private void Show()
    {
        Body.AnchoredPosition = _distance * _pressed;
        Body.Transform.LocalScale = new(1 - Shrinking * _pressed + HoverGrowth * _raised);
        // The shadow loses what the body travels: at half a press of 6 units both are 3, so the
        // shadow seems to stay where it is.
        if (_shadow is not null) _shadow.Distance = _distance * (1 - _pressed);
        if (Glow is not null) (Glow.IsEnabled, Glow.Color) = (_raised > 0, Color.White.WithAlpha(HoverGlow * _raised));
    }
}
