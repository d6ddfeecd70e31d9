/*
 * Casts the result of the untyped Deserialize, so that callers name the type only once.
 */
namespace Arena.Game.Progress;

public static class DataSerializerExtensions
{
    public static T Deserialize<T>(this IDataSerializer serializer, string serializedData) where T : class =>
        (T)serializer.Deserialize(serializedData, typeof(T));
}
