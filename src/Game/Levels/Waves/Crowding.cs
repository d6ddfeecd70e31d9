namespace Arena.Game.Levels.Waves;

/// <summary>Finds room for several units at one place: the first stands on it, the others in rings of six around him.</summary>
internal sealed class Crowding
{
    private const int UnitsInRing = 6;

    private readonly Dictionary<(int X, int Y, int Z), int> _unitsAmountInPoint = [];

    public Vector3 FindRoom(Vector3 place, float radius)
    {
        var key = KeyOf(place);
        var before = _unitsAmountInPoint.GetValueOrDefault(key);
        _unitsAmountInPoint[key] = before + 1;
        if (before == 0) return place;
        var (sin, cos) = MathF.SinCos(before * MathF.Tau / UnitsInRing);
        return place + new Vector3(sin, 0, cos) * ((before / UnitsInRing * 2 + 2) * radius);
    }

    public void Clear() => _unitsAmountInPoint.Clear();

    /// <summary>Places within a centimetre are the same.</summary>
    private static (int X, int Y, int Z) KeyOf(Vector3 place) =>
        ((int)MathF.Round(place.X * 100), (int)MathF.Round(place.Y * 100), (int)MathF.Round(place.Z * 100));
}
