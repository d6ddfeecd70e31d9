namespace Arena.Engine.Animation;

/// <summary>Named values by which the game drives an animator. A value that nobody wrote is 0 or false.</summary>
public sealed class AnimatorParameters
{
    private readonly Dictionary<int, Parameter> _parameters = [];

    public enum Kind
    {
        Float,
        Integer,
        Boolean,
    }

    public sealed record Parameter(string Name, Kind Kind)
    {
        public float Value { get; set; }
    }

    public IReadOnlyCollection<Parameter> All => _parameters.Values;

    /// <summary>A number that stands for a name, for who writes a parameter in every frame.</summary>
    public static int IdOf(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public float GetFloat(string name) => GetFloat(IdOf(name));
    public float GetFloat(int id) => _parameters.TryGetValue(id, out var parameter) ? parameter.Value : 0;
    public void SetFloat(string name, float value) => Get(name, Kind.Float).Value = value;

    /// <summary>By number only a parameter can be written that somebody named before.</summary>
    public void SetFloat(int id, float value)
    {
        if (!_parameters.TryGetValue(id, out var parameter))
            throw new KeyNotFoundException($"There is no animator parameter with the number {id}. Write it by name once.");
        parameter.Value = value;
    }

    public int GetInteger(string name) => (int)GetFloat(name);
    public void SetInteger(string name, int value) => Get(name, Kind.Integer).Value = value;

    public bool GetBoolean(string name) => GetFloat(name) != 0;
    public void SetBoolean(string name, bool value) => Get(name, Kind.Boolean).Value = value ? 1 : 0;

    internal Parameter Get(string name, Kind kind)
    {
        var id = IdOf(name);
        if (!_parameters.TryGetValue(id, out var parameter)) _parameters[id] = parameter = new(name, kind);
        return parameter;
    }
}
