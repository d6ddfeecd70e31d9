namespace Arena.Game.Foundation.Values;

public static class EnumUtil
{
    /// <summary>In the order of their numbers, negative ones first.</summary>
    public static T[] GetValues<T>() where T : struct, Enum => [.. Enum.GetValues<T>().Order()];
}
