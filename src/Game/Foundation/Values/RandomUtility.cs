namespace Arena.Game.Foundation.Values;

public static class RandomUtility
{
    /// <summary>Between -value and value.</summary>
    public static float GetRandom(this RandomSource random, float value) => random.Range(-value, value);

    /// <summary>Different elements of a list. Asking for more than there are is an error.</summary>
    public static List<T> GetRandomSet<T>(this RandomSource random, IReadOnlyList<T> list, int count)
    {
        var left = list.Distinct().ToList();
        if (count > left.Count)
            throw new ArgumentOutOfRangeException(nameof(count), $"There are only {left.Count} different elements, not {count}.");
        random.Shuffle(left);
        return left.GetRange(0, count);
    }

    /// <summary>An index whose chance is its weight. 0 when nothing weighs anything.</summary>
    public static int GetWeightedRandomIndex(this RandomSource random, IReadOnlyList<float> weights)
    {
        var left = random.Range(0, weights.Sum());
        for (var i = 0; i < weights.Count; i++)
        {
            left -= weights[i];
            if (left <= 0 && weights[i] > 0) return i;
        }

        return 0;
    }
}
