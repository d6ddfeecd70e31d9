namespace Arena.Engine.Effects;

/// <summary>
/// Turns a blow into time. Whoever owns the clock and the two fighters asks it once a frame; nobody else needs to know about hit-stop.
/// </summary>
public sealed class BlowFeel
{
    private const float Frame = 1 / 60f;

    /// <summary>After this time nothing of any blow is left.</summary>
    private const float Longest = 3;

    /// <summary>Frames that sum up to a whole number of sixtieths must not miss it by rounding.</summary>
    private const float Rounding = 1e-4f;

    private Blow? _blow;
    private Vector3 _direction;
    private float _age;

    /// <summary>For players whom flashes and shaking trouble: no panel, and half the white.</summary>
    public bool IsCalm { get; set; }

    public bool IsActive => _blow is not null && _age < Longest;

    /// <summary>Speed of the two fighters.</summary>
    public float FighterSpeed => IsStopped ? 0 : WorldSpeed;

    /// <summary>Speed of everybody else.</summary>
    public float WorldSpeed
    {
        get
        {
            if (!IsActive || !_blow!.StopsWorld) return 1;
            if (IsStopped) return 0;
            var rise = (_age - StopTime - _blow.SlowTime) / _blow.SlowFading;
            return float.Lerp(_blow.SlowMotion, 1, Math.Clamp(rise, 0, 1));
        }
    }

    /// <summary>The picture is a flat comic panel: only the two fighters over rays that leave the point of contact.</summary>
    public bool ShowsPanel => !IsCalm && IsActive && IsBefore(_blow!.Panel);

    /// <summary>0 to 1: how far the victim's colours turn white.</summary>
    public float Whiteness
    {
        get
        {
            if (!IsActive) return 0;
            if (IsBefore(2)) return _blow!.Whiteness * (IsCalm ? 0.5f : 1);
            return IsBefore(4) ? _blow!.Whiteness * (IsCalm ? 0.19f : 0.38f) : 0;
        }
    }

    /// <summary>The victim's skin is drawn so far beside its place.</summary>
    public Vector3 Tremble
    {
        get
        {
            if (!IsStopped) return Vector3.Zero;
            var side = (int)(_age / Frame + 0.5f) % 2 == 0 ? 1 : -1;
            return Vector3.Cross(_direction, Vector3.UnitY) * (side * _blow!.Tremble * (1 - _age / StopTime * 0.5f));
        }
    }

    /// <summary>How far the victim was thrown back until now.</summary>
    public Vector3 Push
    {
        get
        {
            if (!IsActive || _blow!.PushTime <= 0) return Vector3.Zero;
            var share = Math.Clamp((_age - StopTime) / _blow.PushTime, 0, 1);
            return _direction * (_blow.Push * Ease.OutCubic(share));
        }
    }

    private float StopTime => _blow!.Stop * Frame;
    private bool IsStopped => IsActive && IsBefore(_blow!.Stop);

    /// <summary>A weaker blow never cuts the stop of a stronger one short.</summary>
    /// <param name="direction">From the attacker to the victim, on the ground.</param>
    public void Strike(Blow blow, Vector3 direction)
    {
        if (IsStopped && _blow!.Stop > blow.Stop) return;
        (_blow, _direction, _age) = (blow, direction.Flat().NormalizedOrZero(), 0);
    }

    /// <summary>Call it after everybody has asked, with real time.</summary>
    public void Step(float unscaledSeconds) => _age += unscaledSeconds;

    private bool IsBefore(int frame) => _age < frame * Frame - Rounding;
}
