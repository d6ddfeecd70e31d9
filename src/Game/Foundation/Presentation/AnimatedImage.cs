using Arena.Engine.Interface.Pointer;
using Arena.Engine.Motion;

namespace Arena.Game.Foundation.Presentation;

/// <summary>Changes its size while it is pressed. For what is no button with a look of its own.</summary>
public sealed class AnimatedImage : Component, IPointerDown, IPointerUp, IPointerExit
{
    private Vector3 _startScale;
    private UiSettings? _defaults;
    private Tween? _tween;
    private bool _isDown;

    /// <summary>Without one, the whole object changes its size.</summary>
    public Image? Target { get; set; }

    private UiSettings Settings => UiSettings.Instance(World) ?? (_defaults ??= new());
    private Transform Scaled => Target?.Transform ?? Transform;

    public void OnPointerDown(PointerEvent pointer) => Press(true);
    public void OnPointerUp(PointerEvent pointer) => Press(false);
    public void OnPointerExit(PointerEvent pointer) => Press(false);

    protected override void OnCreated() => _startScale = Scaled.LocalScale;

    protected override void OnDisabled()
    {
        _tween?.Kill();
        _isDown = false;
        Scaled.LocalScale = _startScale;
    }

    /// <summary>Goes on from the scale that was reached.</summary>
    private void Press(bool isDown)
    {
        if (isDown == _isDown) return;
        _isDown = isDown;
        _tween?.Kill();
        _tween = isDown
            ? Scaled.Scale(_startScale + Settings.ScaleDlt, Settings.TouchAnimationDuration).Ease(Settings.TouchImageLerp)
            : Scaled.Scale(_startScale, Settings.TouchUpAnimationDuration).Ease(Settings.TouchUpImageLerp);
    }
}
