using Arena.Engine.Motion;
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.UI.Views.Badges;

/// <summary>Pulses for as long as it can be seen, also in a pause.</summary>
public sealed class PulseView : Component
{
    private TweenSequence? _sequence;

    public ScaleAnimationConfig Config { get; set; } = new();
    public Vector3 BaseScale { get; set; } = Vector3.One;

    protected override void OnEnabled()
    {
        Transform.LocalScale = BaseScale;
        _sequence = Transform.StartLoopScaling(Config, BaseScale);
    }

    protected override void OnDisabled() => _sequence?.Kill();
}
