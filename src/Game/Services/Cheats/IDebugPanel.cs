namespace Arena.Game.Services.Cheats;

public interface IDebugPanel
{
    event Action<bool>? VisibilityChanged;

    /// <summary>A small button in a corner of the screen opens the panel, too.</summary>
    bool IsTriggerEnabled { get; set; }

    /// <summary>That button shows how many errors were logged.</summary>
    bool IsErrorNotificationEnabled { get; set; }

    /// <summary>The panel lists the public int and bool properties and parameterless methods of the object.</summary>
    void AddOptionContainer(object options);
}

/// <summary>What the program allows testers. By default the debug panel can't be opened.</summary>
public sealed record DebugOptions(bool IsPanelEnabled = false, ErrorCounter? Errors = null);
