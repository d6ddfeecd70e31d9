namespace Arena.Engine.Audio.Music;

/// <summary>
/// A chord by its usual symbol. Third, fifth and seventh serve the bass; voices are what the keys play:
/// the root is left to the bass wherever the chord has better notes to offer.
/// </summary>
public sealed record Chord(string Name, int Root, int Third, int Fifth, int Seventh, int[] Voices)
{
    private static readonly Dictionary<string, (int Third, int Fifth, int Seventh, int[] Voices)> Kinds = new()
    {
        [""] = (4, 7, 10, [0, 4, 7]),
        ["m"] = (3, 7, 10, [0, 3, 7]),
        ["sus4"] = (5, 7, 10, [0, 5, 7]),
        ["add9"] = (4, 7, 11, [2, 4, 7]),
        ["7"] = (4, 7, 10, [0, 4, 7, 10]),
        ["m7"] = (3, 7, 10, [0, 3, 7, 10]),
        ["m9"] = (3, 7, 10, [2, 3, 7, 10]),
        ["maj7"] = (4, 7, 11, [0, 4, 7, 11]),
        ["maj9"] = (4, 7, 11, [2, 4, 7, 11]),
        ["13"] = (4, 7, 10, [2, 4, 9, 10]),
        ["7#9"] = (4, 7, 10, [3, 4, 10]),
        ["7b9"] = (4, 7, 10, [1, 4, 7, 10]),
        ["m7b5"] = (3, 6, 10, [0, 3, 6, 10]),
    };

    public static Chord Read(string name)
    {
        int letters = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        if (!Kinds.TryGetValue(name[letters..], out var kind))
            throw new FormatException($"\"{name}\" is no chord that the band knows. It knows: {string.Join(" ", Kinds.Keys)}.");

        int root = Pitch.Read(name[..letters] + "0") % 12;
        return new Chord(name, root, kind.Third, kind.Fifth, kind.Seventh, kind.Voices);
    }

    public bool Has(int pitch)
    {
        int step = (pitch - Root + 120) % 12;
        return step == 0 || step == Third || step == Fifth || Voices.Contains(step);
    }

    /// <summary>The deepest key at or above the lowest that sounds the root.</summary>
    public int RootFrom(int lowest) => lowest + (Root - lowest % 12 + 12) % 12;

    /// <summary>
    /// The placing of this chord that the hand reaches with the least movement from the last one.
    /// Every voice may take any octave between low and high.
    /// </summary>
    public int[] Place(int[]? last, int low, int high)
    {
        int[] best = [];
        double least = double.MaxValue;
        foreach (var keys in Placings(0, low, high))
        {
            Array.Sort(keys);
            double cost = Cost(keys, last, (low + high) / 2.0);
            if (cost < least)
                (least, best) = (cost, keys);
        }

        return best;
    }

    /// <summary>No two voices may rub a semitone apart, the bottom stays open, and the hand is only so wide.</summary>
    private static double Cost(int[] keys, int[]? last, double middle)
    {
        var cost = Math.Abs(keys.Average() - middle) * .4 + Math.Max(0, keys[^1] - keys[0] - 15) * 2;
        for (var i = 1; i < keys.Length; i++)
            cost += keys[i] - keys[i - 1] == 1 ? 20 : 0;

        if (keys[1] - keys[0] < 3)
            cost += 3;

        for (var i = 0; last != null && i < Math.Min(last.Length, keys.Length); i++)
            cost += Math.Abs(keys[i] - last[i]);

        return cost;
    }

    private IEnumerable<int[]> Placings(int voice, int low, int high)
    {
        if (voice == Voices.Length)
        {
            yield return new int[voice];
            yield break;
        }

        int first = low + ((Root + Voices[voice] - low) % 12 + 12) % 12;
        foreach (var others in Placings(voice + 1, low, high))
        {
            for (var key = first; key <= high; key += 12)
            {
                others[voice] = key;
                yield return [.. others];
            }
        }
    }
}
