/*
 * Searching and random picking over sequences, with chance supplied by the IRandomService passed
 * in. The random methods work on a copy, so the source keeps its order. The filtered pick forwards
 * to the uniform one, and the weighted pick of several repeats the weighted pick of one on a
 * shrinking list.
 */
namespace Arena.Common.Metagame.Utils;

public static class IEnumerableExtensions
{
    /// <summary>
    /// Stops at the first match; -1 means that nothing matched or the collection was empty.
    /// </summary>
    public static int FindIndex<T>(this IEnumerable<T> collection, Func<T, bool> predicate)
    {
        AssertUtils.NotNull(collection);
        AssertUtils.NotNull(predicate);
        var index = 0;
        foreach (var item in collection)
        {
            if (predicate(item)) return index;
            index++;
        }
        return -1;
    }

    /// <summary>Null when the collection is empty.</summary>
    public static T? SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        var items = AssertUtils.NotNull(collection).ToList();
        AssertUtils.NotNull(randomService);
        return items.Count == 0 ? default : items[randomService.Range(0, items.Count)];
    }

    public static T? SelectRandom<T>(this IEnumerable<T> collection, Func<T, bool> selector, IRandomService randomService)
    {
        AssertUtils.NotNull(collection);
        AssertUtils.NotNull(selector);
        return collection.Where(selector).SelectRandom(randomService);
    }

    /// <summary>Different elements in the order drawn; everything in its own order when as many as there are get asked for.</summary>
    public static IReadOnlyList<T> SelectRandom<T>(this IEnumerable<T> collection, IRandomService randomService, int count)
    {
        var items = AssertUtils.NotNull(collection).ToList();
        AssertUtils.NotNull(randomService);
        if (count >= items.Count) return items;

        var positions = new HashSet<int>();
        var drawn = new List<T>();
        while (drawn.Count < count)
        {
            // A position drawn before is drawn again. The early return leaves more positions than
            // are needed, so a free one remains; equal elements at different positions can both be
            // drawn.
            var position = randomService.Range(0, items.Count);
            if (positions.Add(position)) drawn.Add(items[position]);
        }
        return drawn;
    }

    public static T SelectWeightedRandom<T>(
        this IEnumerable<T> collection, Func<T, int> weightSelector, IRandomService randomService)
    {
        var items = AssertUtils.NotNull(collection).ToList();
        AssertUtils.NotNull(weightSelector);
        AssertUtils.NotNull(randomService);
        if (items.Count == 0) throw new InvalidOperationException("The collection is empty");
        var total = items.Sum(weightSelector);
        if (total == 0) throw new InvalidOperationException("The total weight of items is 0");

        // Weights 2, 0 and 3 give a total of 5. A draw of 0 or 1 takes the first element; a draw
        // of 3 is lowered to 1 by the first, passes the second and stops at the third. Weight 0 is
        // never greater than the rest, so it is not chosen. The weights must not be negative.
        var rest = randomService.Range(0, total);
        return items.First(item =>
        {
            var weight = weightSelector(item);
            if (weight > rest) return true;
            rest -= weight;
            return false;
        });
    }

    /// <summary>Different elements in the order picked; elements of weight 0 never take part.</summary>
    public static IReadOnlyList<T> SelectWeightedRandom<T>(
        this IEnumerable<T> collection, Func<T, int> weightSelector, IRandomService randomService, int count)
    {
        AssertUtils.NotNull(collection);
        AssertUtils.NotNull(weightSelector);
        AssertUtils.NotNull(randomService);
        // Without the zero weights the total cannot drop to 0 halfway, which would make the single
        // pick throw.
        var rest = collection.Where(item => weightSelector(item) != 0).ToList();
        if (count >= rest.Count) return rest;

        var picked = new List<T>();
        while (picked.Count < count)
        {
            var item = rest.SelectWeightedRandom(weightSelector, randomService);
            // Removal prevents a second pick and leaves the next draw to the remaining weights.
            rest.Remove(item);
            picked.Add(item);
        }
        return picked;
    }

    public static T[] Shuffle<T>(this IEnumerable<T> collection, IRandomService randomService)
    {
        var items = AssertUtils.NotNull(collection).ToArray();
        AssertUtils.NotNull(randomService);
        for (var n = items.Length; n > 1; n--)
        {
            // The upper bound n lets the last open element stay where it is. Three items draw from
            // 0 to 2, then from 0 to 1.
            var other = randomService.Range(0, n);
            (items[n - 1], items[other]) = (items[other], items[n - 1]);
        }
        return items;
    }
}
