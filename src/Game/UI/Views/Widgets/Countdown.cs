namespace Arena.Game.UI.Views.Widgets;

public static class Countdown
{
    private static readonly Wait Second = Wait.RealSeconds(1);

    /// <summary>A routine for a view: at once and then every real second, has the time left renewed and shows it.</summary>
    public static IEnumerator Tick(IActionCommand update, IReadOnlyReactiveProperty<TimeSpan> timeLeft, Action<string> show)
    {
        while (true)
        {
            update.Execute();
            show(Format(timeLeft.Value));
            yield return Second;
        }
    }

    /// <summary>Hours, minutes and seconds. Days count as hours, and a time that has passed reads as none.</summary>
    public static string Format(TimeSpan left) =>
        left < TimeSpan.Zero ? Format(TimeSpan.Zero) : $"{(int)left.TotalHours:00}:{left.Minutes:00}:{left.Seconds:00}";
}
