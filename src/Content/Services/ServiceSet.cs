using Arena.Game.Foundation.Localization;
using Arena.Game.Services;
using Arena.Game.Services.Notifications;

namespace Arena.Content.Services;

/// <summary>What the services show and say.</summary>
public static class ServiceSet
{
    private const int LastDay = 7;

    public static ServicesContent Create(LocalizedFrasesDatabase phrases) => new()
    {
        AdCard = AdCard.Template,
        StoreDialog = StoreDialog.Template,
        DebugPanel = DebugPanelSheet.Template,
        Notifications = new()
        {
            Database = new() { NotificationDays = [.. Enumerable.Range(0, LastDay + 1).Select(day => Reminders(day, phrases))] },
        },
    };

    private static NotificationDay Reminders(int day, LocalizedFrasesDatabase phrases)
    {
        var texts = day switch
        {
            0 => ServiceTexts.SoonReminders,
            <= 4 => ServiceTexts.DailyReminders,
            _ => ServiceTexts.LateReminders,
        };
        return new(day, new NotificationContainer
        {
            Notification = new(() => true),
            Titles = [.. texts.Select(text => phrases.GetFrase(text.Title)!)],
            Frases = [.. texts.Select(text => phrases.GetFrase(text.Message)!)],
        });
    }
}
