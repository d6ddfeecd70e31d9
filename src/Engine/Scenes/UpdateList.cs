/*
 * Calls one update hook on the components that implement T, in ascending order number. Components
 * may join or leave while Run walks the entries: joiners wait in a second list and leavers only
 * blank their slot, so positions hold still during a pass. Run settles both before its first call.
 */
using System.Reflection;

namespace Arena.Engine.Scenes;

/// <summary>
/// The components that want one kind of update, by order number, then by activation.
/// Whoever joins during a pass is visited from the next one on; whoever leaves is not visited any more.
/// </summary>
internal sealed class UpdateList<T>(World world, string hook) where T : class
{
    /// <summary>
    /// One cache per T, shared by all instances, hence the lock in OrderOf.
    /// </summary>
    private static readonly Dictionary<Type, int> Orders = [];

    private readonly List<Entry> _entries = [];
    private readonly List<Entry> _joining = [];
    private bool _hasLeft;

    public void Add(Component component)
    {
        if (component is T wanting) _joining.Add(new(wanting, component, OrderOf(component.GetType())));
    }

    public void Remove(Component component)
    {
        if (component is not T) return;
        var index = IndexIn(_joining, component);
        if (index >= 0)
        {
            _joining.RemoveAt(index);
            return;
        }

        index = IndexIn(_entries, component);
        if (index < 0) return;
        // Blanked instead of removed: shifting the list under a running pass would make it skip an
        // entry.
        _entries[index] = default;
        _hasLeft = true;
    }

    public void Run(float deltaTime, Action<T, float> call)
    {
        Settle();
        for (var i = 0; i < _entries.Count; i++)
        {
            var entry = _entries[i];
            if (entry.Wanting is null) continue;
            try
            {
                call(entry.Wanting, deltaTime);
            }
            catch (Exception error)
            {
                // A hook that throws is reported, and the pass goes on with the next entry.
                world.Report($"{entry.Component}.{hook}", error);
            }

            world.Physics.Settle();
        }
    }

    private void Settle()
    {
        if (_hasLeft) _entries.RemoveAll(static entry => entry.Wanting is null);
        _hasLeft = false;
        if (_joining.Count == 0) return;
        foreach (var entry in _joining)
        {
            // Steps back only past larger orders, so equal ones keep their joining sequence: among
            // orders 0, 0, 5 a new 0 lands at index 2.
            var at = _entries.Count;
            while (at > 0 && _entries[at - 1].Order > entry.Order) at--;
            _entries.Insert(at, entry);
        }

        _joining.Clear();
    }

    private static int IndexIn(List<Entry> entries, Component component)
    {
        for (var i = 0; i < entries.Count; i++)
            if (entries[i].Component == component)
                return i;
        return -1;
    }

    private static int OrderOf(Type type)
    {
        lock (Orders)
        {
            if (!Orders.TryGetValue(type, out var order))
                Orders[type] = order = type.GetCustomAttribute<UpdateOrderAttribute>()?.Order ?? 0;
            return order;
        }
    }

    private readonly record struct Entry(T Wanting, Component Component, int Order);
}
