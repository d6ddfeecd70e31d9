namespace Arena.Content.Interface.Windows;

internal static class HealthBars
{
    /// <summary>Makes a full health bar of a bar.</summary>
    public static HealthBar AsHealthBar(this BarParts parts)
    {
        parts.Trail.FillAmount = 1;
        return parts.Value.Object.Parent!.Add(new HealthBar { Bar = parts.Value, HealthBarImpact = parts.Trail });
    }
}
