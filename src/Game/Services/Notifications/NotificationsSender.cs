/*
 * Adds reminders with their own times to a provider, drawing a random message for each entry.
 */
using Arena.Game.Foundation.Localization;

namespace Arena.Game.Services.Notifications;

public interface INotificationSender
{
    void TryRegisterNotifications(INotificationProvider provider, LanguageController languages, RandomSource random);
}

/// <summary>Plans notifications at moments of their own, whatever the hour.</summary>
public sealed class NotificationsSender(IReadOnlyList<NotificationWithTime> notifications) : INotificationSender
{
    public void TryRegisterNotifications(INotificationProvider provider, LanguageController languages, RandomSource random)
    {
        // An entry is skipped when it has no time, its condition fails, or no title stands at the
        // message's index. The time is worked out now, at planning.
        foreach (var entry in notifications)
            if (entry.ScheduleTime is { } time && entry.GetContent(random) is { } message
                && entry.GetTitleForNotification(message) is { } title)
                provider.Schedule(time(), message.GetValue(languages), title.GetValue(languages), title.FraseKey);
    }
}
