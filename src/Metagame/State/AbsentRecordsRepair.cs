using System.Collections;
using System.Reflection;

namespace Arena.Common.Metagame.State;

/// <summary>
/// A game saved before a record existed reads back without it. Everything that a new game always has
/// (records, lists, timers) gets a new one in its place; ids and texts may be absent and stay so.
/// </summary>
public static class AbsentRecordsRepair
{
    public static void Repair(GameState state) => RepairRecord(state);

    private static void RepairRecord(object record)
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
                        RepairRecord(item!);
            }
            else if (IsRecord(value))
            {
                RepairRecord(value);
            }
        }
    }

    private static bool IsRecord(object? value) => value?.GetType().Namespace == typeof(GameState).Namespace;
}
