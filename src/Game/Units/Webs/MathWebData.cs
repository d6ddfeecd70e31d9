namespace Arena.Game.Units.Webs;

public sealed record MathWebData : IMathWebData
{
    public Vector2 SpawnDuration { get; set; } = new(0.08f, 0.25f);
    public Vector2 SpawnDistance { get; set; } = new(2, 15);
    public Curve SpawnFadeFactor { get; set; } = Curve.Constant(1);
    public Vector2 WaveAmplitude { get; set; } = new(0.2f, 0.5f);
    public Curve WaveVerticalAmplitudeFadeFactor { get; set; } = Curve.Constant(1);
    public Curve WaveHorizontalAmplitudeFadeFactor { get; set; } = Curve.Constant(1);
    public Curve WaveFrequencyFadeFactor { get; set; } = Curve.Constant(1);
    public float WaveFrequency { get; set; } = 1.5f;
    public float Gravity { get; set; } = 4;
    public int PointsDensity { get; set; } = 4;
    public string ConnectWebEffect { get; set; } = "";
}
