namespace Arena.Game.Foundation.Presentation;

public enum LoopType
{
    PingPong,
    Repeat,
}

public enum MoveType
{
    Linear,
    Curve,
}

/// <summary>Grows and shrinks its objects, once or for ever. A curve may add to the straight way.</summary>
public sealed class UIScalableObject : Component
{
    private Routine? _scalingRoutine;

    /// <summary>When it has come to its end, also because the object was switched off.</summary>
    public event Action? FinishAction;

    /// <summary>For templates to wire. It is raised before the handlers of <see cref="FinishAction"/>.</summary>
    public Action? StopEvent { get; set; }

    /// <summary>If empty, the component's own object is scaled.</summary>
    public Transform[] ObjectsForScale { get; set; } = [];

    public bool PlayOnAwake { get; set; } = true;
    public bool Loop { get; set; } = true;
    public LoopType LoopType { get; set; }
    public Vector3 StartScale { get; set; } = Vector3.One;
    public Vector3 FinalScale { get; set; } = Vector3.One;
    public float AnimationLength { get; set; } = 1;

    public MoveType Type { get; set; }
    public CurveData? Curve { get; set; }

    /// <summary>Multiplied by the curve's value and added to the scale.</summary>
    public Vector3 CurveSeed { get; set; }

    public void StartScaling()
    {
        _scalingRoutine ??= StartRoutine(LoopRoutine());
    }

    public void StartScaling(float duration)
    {
        AnimationLength = duration;
        StartScaling();
    }

    /// <summary>Breaks the animation off. Nobody hears of an end, since it hasn't come to one.</summary>
    public void StopScalingRoutine()
    {
        _scalingRoutine?.Stop();
        _scalingRoutine = null;
    }

    protected override void OnEnabled()
    {
        if (PlayOnAwake) StartScaling();
    }

    protected override void OnDisabled() => Finish();

    private IEnumerator LoopRoutine()
    {
        var (time, direction) = (0f, 1);
        while (true)
        {
            Scale(time / AnimationLength);
            yield return null;
            time += World.Clock.DeltaTime * direction;
            if (time >= 0 && time < AnimationLength) continue;
            if (!Loop) break;
            if (LoopType == LoopType.PingPong) (time, direction) = (Math.Clamp(time, 0, AnimationLength), -direction);
            else time = 0;
        }

        Finish();
    }

    private void Finish()
    {
        if (_scalingRoutine is null) return;
        StopScalingRoutine();
        StopEvent?.Invoke();
        FinishAction?.Invoke();
    }

    private void Scale(float share)
    {
        share = Math.Clamp(share, 0, 1);
        var scale = Vector3.Lerp(StartScale, FinalScale, share);
        if (Type == MoveType.Curve && Curve is not null) scale += CurveSeed * Curve.GetDltValue(share);
        if (ObjectsForScale.Length == 0) Transform.LocalScale = scale;
        foreach (var target in ObjectsForScale) target.LocalScale = scale;
    }
}
