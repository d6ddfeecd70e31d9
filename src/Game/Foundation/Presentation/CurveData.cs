namespace Arena.Game.Foundation.Presentation;

/// <summary>A curve that may begin again at its end.</summary>
public sealed class CurveData : AuthoredAsset
{
    public Curve Curve { get; set; } = Curve.Constant(0);
    public bool LoopCurve { get; set; }
    public float LoopLength { get; set; } = 1;

    public float GetValue(float time) => Curve.At(LoopCurve && time > LoopLength ? time % LoopLength : time);

    /// <param name="fraction">Of the loop, from 0 to 1.</param>
    public float GetDltValue(float fraction) => GetValue(LoopLength * fraction);
}

public sealed class CurvesData
{
    public List<CurveData> Curves { get; set; } = [];
}
