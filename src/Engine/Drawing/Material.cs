namespace Arena.Engine.Drawing;

/// <summary>
/// Values by name that something is drawn with, such as "_Opacity". Which there are is settled when the material is made;
/// writing any other does nothing, so that one call may serve objects of many kinds.
/// </summary>
public sealed class Material
{
    private readonly string[] _names;
    private readonly Vector4[] _values;

    public Material(params ReadOnlySpan<(string Name, Vector4 Value)> values)
    {
        _names = new string[values.Length];
        _values = new Vector4[values.Length];
        for (var i = 0; i < values.Length; i++) (_names[i], _values[i]) = values[i];
    }

    public float GetFloat(string name) => GetVector(name).X;
    public Color GetColor(string name)
    {
        var value = GetVector(name);
        return new(value.X, value.Y, value.Z, value.W);
    }

    public Vector4 GetVector(string name) => PlaceOf(name) is >= 0 and var place ? _values[place] : default;

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));
    public void Set(string name, Color value) => Set(name, value.Rgba);

    public void Set(string name, Vector4 value)
    {
        if (PlaceOf(name) is >= 0 and var place) _values[place] = value;
    }

    // A handful of names: looking through them is faster than any table.
    private int PlaceOf(string name) => Array.IndexOf(_names, name);
}
