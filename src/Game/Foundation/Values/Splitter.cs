namespace Arena.Game.Foundation.Values;

/// <summary>Cuts the way from 0 to 1 into ranges. The length of a range is its chance.</summary>
public class Splitter : AuthoredAsset
{
    /// <summary>Where it is cut, in rising order. There is one range more than there are points.</summary>
    public float[] Arr { get; set; } = [0];

    /// <summary>From and to of a range; (0, 0) for one that is none.</summary>
    public (float Start, float End) GetRange(int index)
    {
        if (index < 0) throw new ArgumentOutOfRangeException(nameof(index), "Ranges are counted from 0.");
        if (Arr.Length == 0 || index > Arr.Length) return (0, 0);
        return (index == 0 ? 0 : Arr[index - 1], index == Arr.Length ? 1 : Arr[index]);
    }

    public float GetLength(int index)
    {
        var (start, end) = GetRange(index);
        return end - start;
    }

    /// <summary>The first range that a value from 0 to 1 lies in; a point still belongs to the range before it.</summary>
    public int GetIndexOfChance(float value)
    {
        for (var i = 0; i <= Arr.Length; i++)
        {
            var (start, end) = GetRange(i);
            if (start <= value && value <= end) return i;
        }

        return 0;
    }

    public bool IndexOnRange(int index) => index >= 0 && index < Arr.Length;

    /// <summary>Moves a point and pushes those along that are in its way.</summary>
    public void UpdatePointValue(int index, float value)
    {
        if (!IndexOnRange(index)) return;
        value = Math.Clamp(value, 0, 1);
        for (var i = 0; i < index; i++) Arr[i] = MathF.Min(Arr[i], value);
        for (var i = index + 1; i < Arr.Length; i++) Arr[i] = MathF.Max(Arr[i], value);
        Arr[index] = value;
    }
}
