using Arena.Engine.Interface.Pointer;
using Arena.Engine.Motion;

namespace Arena.Game.UI.Windows.SettingsPopup;

/// <summary>Place and colour of a toggle's icon at one of its ends.</summary>
public sealed record ToggleState(Vector3 LocalPosition, Color Color);

/// <summary>A switch that reacts as soon as the pointer goes down. It only moves when its view model says so.</summary>
public sealed class SettingsToggleView : ComponentViewBase<SettingsToggleViewModel>
{
    private bool _isEnable;
    private Tween? _motion;

    public PointerTrigger? Triggers { get; init; }
    public required Image ToggleIcon { get; init; }
    public required ToggleState OnState { get; init; }
    public required ToggleState OffState { get; init; }
    public float SwitchDuration { get; init; } = 0.5f;

    public bool IsEnable
    {
        set
        {
            _motion?.Kill();
            _isEnable = value;
            LerpState(IsRunning && SwitchDuration > 0 ? 0 : 1);
            if (IsRunning) _motion = World.Tweens.Play(this, SwitchDuration, LerpState).Ease(Ease.Linear).Unscaled();
        }
    }

    protected override void OnCreated()
    {
        if (Triggers is null) return;
        if (Triggers.Find(PointerMoment.Down) is { } earlier) Triggers.Remove(earlier);
        Triggers.Add(PointerMoment.Down, _ => Model.Click.Execute());
    }

    private void LerpState(float progress)
    {
        var (from, to) = _isEnable ? (OffState, OnState) : (OnState, OffState);
        ToggleIcon.Color = Color.Lerp(from.Color, to.Color, progress);
        ToggleIcon.Transform.LocalPosition = Vector3.Lerp(from.LocalPosition, to.LocalPosition, progress);
    }
}
