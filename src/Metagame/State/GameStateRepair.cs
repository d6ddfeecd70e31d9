using System.Collections;
using System.Reflection;

namespace Arena.Common.Metagame.State;

/// <summary>
/// A game saved before a record existed reads back without it. Everything that a new game always has
/// (records, lists, timers) gets a new one in its place; ids and texts may be absent and stay so.
/// </summary>
public static class GameStateRepair
{
    public static void ReplaceAbsent(GameState state) => Repair(state);

    private static void Repair(object record)
    {
        object? fresh = null;
        foreach (var property in record.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance))
        {
            if (property.PropertyType.IsValueType || property.PropertyType == typeof(string)) continue;
            if (property.GetValue(record) is not { } value)
            {
                fresh ??= Activator.CreateInstance(record.GetType());
                property.SetValue(record, property.GetValue(fresh));
            }
            else if (value is IList items)
            {
                foreach (var item in items)
                    if (IsRecord(item))
                        Repair(item!);
            }
            else if (IsRecord(value))
            {
                Repair(value);
            }
        }
    }

    private static bool IsRecord(object? value) => value?.GetType().Namespace == typeof(GameState).Namespace;
}
