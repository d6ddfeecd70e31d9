namespace Arena.Engine.Drawing;

/// <summary>What developers can have drawn over the picture.</summary>
[Flags]
public enum DebugViews
{
    None = 0,
    Colliders = 1,
    Triggers = 2,

    /// <summary>Where units can go.</summary>
    Ground = 4,

    /// <summary>Where units look for targets.</summary>
    Searches = 8,
}
