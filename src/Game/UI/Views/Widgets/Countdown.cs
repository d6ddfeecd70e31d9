namespace Arena.Game.UI.Views.Widgets;

public static class Countdown
{
    private static readonly Wait Second = Wait.RealSeconds(1);

    /// <summary>Whole hours, minutes and seconds: 26 hours stay 26. A time that has passed reads as none.</summary>
    public static string Format(TimeSpan left) =>
        left < TimeSpan.Zero ? Format(TimeSpan.Zero) : $"{Math.Floor(left.TotalHours):00}:{left.Minutes:00}:{left.Seconds:00}";

    /// <summary>A view's routine: once a second of real time it has the mediator update the time left, and shows it.</summary>
    public static IEnumerator Tick(IActionCommand update, IReactiveProperty<TimeSpan> left, Action<string> show)
    {
        while (true)
        {
            update.Execute();
            show(Format(left.Value));
            yield return Second;
        }
    }
}
