using Arena.Game.Services.Local;
using Arena.Game.Services.Notifications;
using Newtonsoft.Json.Linq;

namespace Arena.Content.Tests.Services;

public class NotificationTests
{
    [Theory]
    [InlineData("12:00:00", 8, "01 15:00:00", "08 12:00:00")]
    [InlineData("20:30:00", 7, "02 20:30:00", "08 20:30:00")]
    [InlineData("23:15:40", 7, "02 19:00:40", "08 19:00:40")]
    [InlineData("08:05:00", 7, "02 19:00:00", "08 19:00:00")]
    public void Reminders_stay_within_the_allowed_hours(string now, int count, string first, string last)
    {
        var stage = new ServiceStage();
        stage.Wall.Set(DateTimeOffset.Parse($"2030-01-01T{now}Z"));
        stage.Get<NotificationManager>().Restart();

        var dates = PlanOf(stage).Select(entry => $"{(DateTime)entry["date"]!:dd HH:mm:ss}").ToList();
        Assert.Equal((count, first, last), (dates.Count, dates[0], dates[^1]));
    }

    [Fact]
    public void Later_days_do_not_repeat_tomorrow_and_the_switch_cancels_and_plans()
    {
        var stage = new ServiceStage();
        var texts = PlanOf(stage).Select(entry => (string?)entry["content"]).ToList();
        Assert.DoesNotContain(texts[1], texts[2..]);

        stage.Get<NotificationManager>().AllowSendNotifications = false;
        Assert.Empty(PlanOf(stage));
        Assert.Empty(PlanOf(new(stage.Preferences)));
        stage.Get<NotificationManager>().AllowSendNotifications = true;
        Assert.Equal(8, PlanOf(stage).Count);
    }

    private static JArray PlanOf(ServiceStage stage)
    {
        stage.Step(0.1f);
        return JArray.Parse(stage.Folder.Read(DesktopNotificationProvider.FileName)!);
    }
}
