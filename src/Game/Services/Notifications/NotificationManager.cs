/*
 * Decides which reminders the provider holds. Initialize, Restart and a change of the permission
 * all end in UpdateAllNotification, which cancels everything and plans anew, first through the
 * optional sender and then from the database. For each day a container is chosen by its condition,
 * Pick draws a message and DateOf finds the moment; a day that fails at any of these steps gets no
 * reminder.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Services.Notifications;

public sealed record NotificationSettings
{
    /// <summary>The first hour in which the player may be disturbed, and the hour at which that ends.</summary>
    public (int From, int Until) AllowTimeSpace { get; init; } = (10, 22);

    /// <summary>Today's notification comes so many hours from now.</summary>
    public int ZeroDayScheduleHour { get; init; } = 3;

    /// <summary>The hour of the later days, when the present one is not allowed.</summary>
    public int DefaultScheduleHour { get; init; } = 19;

    public INotificationSender? Sender { get; init; }
    public NotificationDatabse? Database { get; init; }
}

/// <summary>Plans one reminder for each of the coming days. Every planning replaces the one before.</summary>
public sealed class NotificationManager(
    NotificationSettings settings, INotificationProvider provider, IPreferenceStore preferences, LanguageController languages, World world)
    : INeedInitialize
{
    private const string AllowKey = "AllowSendNotifications";
    private const int MaxPicks = 6;

    private string _day1Frase = "";

    public bool AllowSendNotifications
    {
        get => preferences.GetSwitch(AllowKey);
        // Takes effect at once: switching off cancels what was planned, switching on plans again.
        set
        {
            preferences.SetSwitch(AllowKey, value);
            UpdateAllNotification();
        }
    }

    public void Initialize()
    {
        provider.Init();
        UpdateAllNotification();
    }

    public void Restart() => UpdateAllNotification();

    private void UpdateAllNotification()
    {
        provider.CancelAll();
        if (!AllowSendNotifications) return;
        // Has to come after CancelAll, which would otherwise remove what the sender has just
        // planned.
        settings.Sender?.TryRegisterNotifications(provider, languages, world.CosmeticRandom);
        // Forgets the text of the previous planning. It is filled when day 1 is registered, so
        // only entries listed after that day are compared with it.
        _day1Frase = "";
        foreach (var day in settings.Database?.NotificationDays ?? [])
            if (Array.Find(day.Containers, container => container.Notification.IsNeedToSchedule()) is { } container
                && Pick(container) is { } message && container.GetTitleForNotification(message) is { } title)
                RegisterNotification(day.DayNumber, title, message);
    }

    /// <summary>Tries not to repeat tomorrow's message.</summary>
    private LocalizedFrase? Pick(NotificationContainer container)
    {
        // One draw and up to five more. If all six give tomorrow's text, it is used again. Without
        // a message the loop ends at once, since null does not equal the stored text.
        var message = container.GetContent(world.CosmeticRandom);
        for (var i = 1; i < MaxPicks && message?.GetValue(languages) == _day1Frase; i++)
            message = container.GetContent(world.CosmeticRandom);
        return message;
    }

    private void RegisterNotification(int day, LocalizedFrase title, LocalizedFrase content)
    {
        var text = content.GetValue(languages);
        if (day == 1) _day1Frase = text;
        if (DateOf(day) is { } date) provider.Schedule(date, text, title.GetValue(languages), title.FraseKey);
    }

    /// <summary>
    /// With the default hours, planning at 14:05 puts day 1 at 14:05 tomorrow. At 23:20 the hour is
    /// not allowed, so 4 hours and 20 minutes are taken off and it becomes 19:00 tomorrow.
    /// </summary>
    private DateTime? DateOf(int day)
    {
        var now = world.Clock.Now;
        if (day == 0)
        {
            // Both ends must be allowed: by default 18:30 gives 21:30, while 19:00 would give
            // 22:00 and so nothing today.
            var later = now.AddHours(settings.ZeroDayScheduleHour);
            return IsAllowableTime(now) && IsAllowableTime(later) ? later : null;
        }

        var date = now.AddDays(day);
        return IsAllowableTime(now) ? date : date.AddHours(settings.DefaultScheduleHour - now.Hour).AddMinutes(-now.Minute);
    }

    /// <summary>
    /// The end is exclusive: 21:59 passes and 22:00 does not. From has to be below Until, as a span
    /// across midnight would match no hour.
    /// </summary>
    private bool IsAllowableTime(DateTime time) => time.Hour >= settings.AllowTimeSpace.From && time.Hour < settings.AllowTimeSpace.Until;
}
