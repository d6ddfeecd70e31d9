/*
 * Wraps a set of web tuning values in an asset. It stores no values itself: its properties read
 * from and write to Data, so a change made through one clip reaches all that share the asset.
 * CloneFrom fills the same Data from another source.
 */
namespace Arena.Game.Units.Webs;

/// <summary>Web tuning as an asset that several clips can share.</summary>
public sealed class MathWebBehaviourPreset : AuthoredAsset, IMathWebData
{
    /// <summary>
    /// Replacing it swaps the whole tuning at once. It must be neither null nor this preset itself,
    /// since the properties would then throw or call themselves without end.
    /// </summary>
    public IMathWebData Data { get; set; } = new MathWebData();

    public Vector2 SpawnDuration { get => Data.SpawnDuration; set => Data.SpawnDuration = value; }
    public Vector2 SpawnDistance { get => Data.SpawnDistance; set => Data.SpawnDistance = value; }
    public Curve SpawnFadeFactor { get => Data.SpawnFadeFactor; set => Data.SpawnFadeFactor = value; }
    public Vector2 WaveAmplitude { get => Data.WaveAmplitude; set => Data.WaveAmplitude = value; }
    public Curve WaveFrequencyFadeFactor { get => Data.WaveFrequencyFadeFactor; set => Data.WaveFrequencyFadeFactor = value; }
    public float WaveFrequency { get => Data.WaveFrequency; set => Data.WaveFrequency = value; }
    public float Gravity { get => Data.Gravity; set => Data.Gravity = value; }
    public int PointsDensity { get => Data.PointsDensity; set => Data.PointsDensity = value; }

    public Curve WaveVerticalAmplitudeFadeFactor
    {
        get => Data.WaveVerticalAmplitudeFadeFactor;
        set => Data.WaveVerticalAmplitudeFadeFactor = value;
    }

    public Curve WaveHorizontalAmplitudeFadeFactor
    {
        get => Data.WaveHorizontalAmplitudeFadeFactor;
        set => Data.WaveHorizontalAmplitudeFadeFactor = value;
    }

    /// <summary>
    /// Has no setter, so CloneFrom leaves the effect that Data already has.
    /// </summary>
    public string ConnectWebEffect => Data.ConnectWebEffect;

    /// <summary>Copies everything but the effect. Curves are shared.</summary>
    public void CloneFrom(IMathWebData reference)
    {
        // The assignments write into the current Data and do not replace it, so whoever else holds
        // that object sees the new values. A setting added to the interface has to be added here
        // too.
        SpawnDuration = reference.SpawnDuration;
        SpawnDistance = reference.SpawnDistance;
        SpawnFadeFactor = reference.SpawnFadeFactor;
        WaveAmplitude = reference.WaveAmplitude;
        WaveVerticalAmplitudeFadeFactor = reference.WaveVerticalAmplitudeFadeFactor;
        WaveHorizontalAmplitudeFadeFactor = reference.WaveHorizontalAmplitudeFadeFactor;
        WaveFrequencyFadeFactor = reference.WaveFrequencyFadeFactor;
        WaveFrequency = reference.WaveFrequency;
        Gravity = reference.Gravity;
        PointsDensity = reference.PointsDensity;
    }
}
