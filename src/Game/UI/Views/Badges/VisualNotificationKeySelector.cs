namespace Arena.Game.UI.Views.Badges;

/// <summary>Names one of the counters that a badge adds up.</summary>
public readonly record struct VisualNotificationKeySelector(string Value)
{
    public static implicit operator VisualNotificationKeySelector(string key) => new(key);
}
