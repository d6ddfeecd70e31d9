namespace Arena.Game.Cameras;

/// <summary>Rolls the picture. The last roll stays, so a curve should end at 0.</summary>
public sealed class CameraEulerShaker : Component, ICameraEulerShaker
{
    private Routine? _shakeRoutine;

    public void Shake(EulerShakeSettings settings)
    {
        _shakeRoutine?.Stop();
        if (settings.RotateCurve is not { } curve) return;
        _shakeRoutine = StartRoutine(World.StartLerp(settings.Duration, share =>
            Transform.LocalEulerAngles = Transform.LocalEulerAngles with { Z = curve.At(share) * settings.Scale }));
    }
}
