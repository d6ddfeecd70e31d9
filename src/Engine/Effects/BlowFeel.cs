namespace Arena.Engine.Effects;

/// <summary>
/// Turns a blow into time and camera. Whoever owns the clock, the two fighters and the camera asks it once a frame;
/// nobody else needs to know about hit-stop.
/// </summary>
public sealed class BlowFeel
{
    private const float Frame = 1 / 60f;
    private const float SwingsPerSecond = 10.5f;

    /// <summary>After this time nothing of any blow is left.</summary>
    private const float Longest = 3;

    /// <summary>Frames that sum up to a whole number of sixtieths must not miss it by rounding.</summary>
    private const float Rounding = 1e-4f;

    private Blow? _blow;
    private Vector3 _direction;
    private float _age;

    /// <summary>For players whom flashes and shaking trouble: no panel and no roll, half the white, a third of the kick.</summary>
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

    /// <summary>Added to the camera's place, in the world.</summary>
    public Vector3 CameraKick => IsActive ? (_direction - new Vector3(0, 0.35f, 0)) * (_blow!.Kick * Swing) : Vector3.Zero;

    /// <summary>Degrees added to the camera's roll. A finishing blow holds the picture tilted.</summary>
    public float CameraRoll
    {
        get
        {
            if (IsCalm || !IsActive) return 0;
            return _blow!.Roll * (_blow.StopsWorld ? 0.45f * Hold + 0.55f * Swing : Swing);
        }
    }

    /// <summary>Degrees taken from the camera's field of view.</summary>
    public float CameraNarrowing => IsActive ? _blow!.Narrowing * Hold : 0;

    private float StopTime => _blow!.Stop * Frame;
    private bool IsStopped => IsActive && IsBefore(_blow!.Stop);

    /// <summary>Full in the frame of contact, then swinging out.</summary>
    private float Swing => MathF.Exp(-_age / _blow!.Settling) * MathF.Cos(_age * MathF.Tau * SwingsPerSecond) * (IsCalm ? 0.35f : 1);

    /// <summary>Up within two frames, held through stop and slow motion, then let go.</summary>
    private float Hold
    {
        get
        {
            var rise = MathF.Min(1, (_age + Frame) / (2 * Frame));
            var end = StopTime + (_blow!.StopsWorld ? _blow.SlowTime : 0);
            return rise * (1 - Ease.Smooth(Math.Clamp((_age - end) / 0.22f, 0, 1)));
        }
    }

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
