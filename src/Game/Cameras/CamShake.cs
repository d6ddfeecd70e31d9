namespace Arena.Game.Cameras;

/// <summary>Shakes the camera's position along three curves.</summary>
public sealed class CamShake : Component, ICamShake
{
    // Its own: enemies wait until they are in the picture, so no sound or setting may change how that shakes.
    private readonly RandomSource _random = new(1);

    public Curve CamShakeX { get; set; } = Curve.Constant(0);
    public Curve CamShakeY { get; set; } = Curve.Constant(0);
    public Curve CamShakeZ { get; set; } = Curve.Constant(0);
    public float Multiplier { get; set; } = 1;

    /// <summary>Each direction may turn into its opposite.</summary>
    public bool Randomize { get; set; }

    /// <summary>How much of the curves is used. The shake lasts its square in scaled seconds.</summary>
    public float Time { get; set; } = 0.5f;

    /// <summary>What is moved; the own object if null.</summary>
    public Transform? ShakeTransform { get; set; }

    public void TestShake() => Shake(5);

    public void Shake(float intensity) => StartRoutine(ShakeRoutine(intensity * Multiplier));

    private IEnumerator ShakeRoutine(float scale)
    {
        var shaken = ShakeTransform ?? Transform;
        var size = Randomize ? new Vector3(Sign(), Sign(), Sign()) * scale : new Vector3(scale);
        for (var t = 0f; t < Time; t += World.Clock.DeltaTime / Time)
        {
            shaken.LocalPosition = new Vector3(CamShakeX.At(t), CamShakeY.At(t), CamShakeZ.At(t)) * size;
            yield return null;
        }

        shaken.LocalPosition = Vector3.Zero;
    }

    private int Sign() => _random.Chance(0.5f) ? 1 : -1;
}
