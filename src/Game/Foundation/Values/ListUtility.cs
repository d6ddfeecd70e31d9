namespace Arena.Game.Foundation.Values;

public static class ListUtility
{
    /// <summary>Turns the list round: with each step the last element becomes the first.</summary>
    public static void MoveForward<T>(this List<T> list, int steps)
    {
        for (var i = 0; i < steps && list.Count > 1; i++)
        {
            var last = list[^1];
            list.RemoveAt(list.Count - 1);
            list.Insert(0, last);
        }
    }
}
