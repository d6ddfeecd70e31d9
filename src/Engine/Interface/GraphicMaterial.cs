namespace Arena.Engine.Interface;

/// <summary>Effects on a graphic, switched on and steered by named numbers. Those that share a material change together.</summary>
public sealed class GraphicMaterial
{
    /// <summary>0 shows all colours, 1 none.</summary>
    public const string Grayscale = "_Grayscale";

    /// <summary>From 0 to 1 the colours rise from below into a dark silhouette.</summary>
    public const string Progress = "_Progress";

    /// <summary>Seconds since a gleam began to run over the picture. It comes again and again.</summary>
    public const string ShineTime = "_ShineTime";

    private readonly Dictionary<string, float> _values = [];

    public GraphicMaterial(params ReadOnlySpan<(string Name, float Value)> values)
    {
        foreach (var (name, value) in values) _values[name] = value;
    }

    public bool Has(string name) => _values.ContainsKey(name);
    public float GetFloat(string name, float otherwise = 0) => _values.GetValueOrDefault(name, otherwise);
    public void SetFloat(string name, float value) => _values[name] = value;
}
