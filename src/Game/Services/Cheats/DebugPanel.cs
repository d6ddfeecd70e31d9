/*
 * Turns the public members of the objects given to AddOptionContainer into a list of entries by
 * reflection, and holds whether the panel is visible. The entries reach their container through
 * delegates, so a value is read afresh at each use and no copy is kept here. F1 toggles IsVisible,
 * whose setter drives the overlay and then tells the listeners.
 */
using System.ComponentModel;
using System.Reflection;
using Arena.Engine.Input;
using Arena.Game.Services.Local;

namespace Arena.Game.Services.Cheats;

/// <summary>Opens and closes with F1.</summary>
public sealed class DebugPanel(DebugOptions options, Overlays overlays, World world) : IDebugPanel, ITickable
{
    /// <summary>
    /// DeclaredOnly limits the entries to members of the container's own class; those it inherits
    /// get none.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    private readonly List<DebugEntry> _entries = [];

    public event Action<bool>? VisibilityChanged;

    /// <summary>A value of an entry may have changed.</summary>
    public event Action? Changed;

    public bool IsTriggerEnabled { get; set; }
    public bool IsErrorNotificationEnabled { get; set; }
    public int ErrorCount => options.Errors?.Count ?? 0;
    public IReadOnlyList<DebugEntry> Entries => _entries;

    public bool IsVisible
    {
        get;
        set
        {
            // Where the options don't enable the panel, the value stays false for good. Setting
            // the same value again raises no event.
            if (field == value || !options.IsPanelEnabled) return;
            // Stored before the view is shown, because the view reads IsVisible back while it
            // refreshes.
            field = value;
            overlays.DebugPanel.Show(value);
            VisibilityChanged?.Invoke(value);
        }
    }

    public void AddOptionContainer(object container)
    {
        foreach (var property in container.GetType().GetProperties(Own))
        {
            // A bool becomes a flag that can only be read, even if the property has a setter; an
            // int without a setter gets no entry.
            if (property.PropertyType == typeof(bool))
                _entries.Add(new DebugFlag(property.Name, () => (bool)property.GetValue(container)!));
            if (property.PropertyType == typeof(int) && property.CanWrite)
                _entries.Add(new DebugNumber(
                    property.Name, () => (int)property.GetValue(container)!, value => property.SetValue(container, value)));
        }

        // A second pass, so the actions of a container follow all its values in the list.
        foreach (var method in container.GetType().GetMethods(Own))
            if (!method.IsSpecialName && method.ReturnType == typeof(void) && method.GetParameters().Length == 0)
                _entries.Add(new DebugAction(method.Name, method.CreateDelegate<Action>(container)));
        // The name of the changed property is dropped, so a listener has to read the entries
        // again.
        if (container is INotifyPropertyChanged notifying) notifying.PropertyChanged += (_, _) => Changed?.Invoke();
    }

    public void Tick()
    {
        if (_entries.Count > 0 && world.Input.IsPressed(Key.F1)) IsVisible = !IsVisible;
    }
}

public abstract record DebugEntry(string Name);

public sealed record DebugNumber(string Name, Func<int> Get, Action<int> Set) : DebugEntry(Name);

public sealed record DebugFlag(string Name, Func<bool> Get) : DebugEntry(Name);

public sealed record DebugAction(string Name, Action Run) : DebugEntry(Name);
