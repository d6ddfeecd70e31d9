using Arena.Game.Foundation.Localization;

namespace Arena.Game.Services.Notifications;

/// <summary>Messages under one condition. A message and its title have the same index.</summary>
public class NotificationContainer
{
    public required Notification Notification { get; init; }
    public required List<LocalizedFrase> Titles { get; init; }
    public required List<LocalizedFrase> Frases { get; init; }

    /// <summary>A random message. Null when the condition does not hold or there are no messages.</summary>
    public LocalizedFrase? GetContent(RandomSource random) =>
        Notification.IsNeedToSchedule() && Frases.Count > 0 ? random.Pick(Frases) : null;

    public LocalizedFrase? GetTitleForNotification(LocalizedFrase? message) =>
        message is null ? null : Titles.ElementAtOrDefault(Frases.IndexOf(message));
}

/// <summary>Returns a moment, in local time.</summary>
public delegate DateTime DateAndTime();

public sealed class NotificationWithTime : NotificationContainer
{
    public DateAndTime? ScheduleTime { get; init; }
}

/// <summary>Day 0 is today. The first container whose condition holds is used.</summary>
public sealed record NotificationDay(int DayNumber, params NotificationContainer[] Containers);

public sealed class NotificationDatabse : AuthoredAsset
{
    public required IReadOnlyList<NotificationDay> NotificationDays { get; init; }
}
