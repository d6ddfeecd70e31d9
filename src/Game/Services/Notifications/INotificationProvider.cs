namespace Arena.Game.Services.Notifications;

/// <summary>The outside service that reminds the player of the game.</summary>
public interface INotificationProvider
{
    void Init();
    void CancelAll();

    /// <summary>The date is in local time.</summary>
    void Schedule(DateTime date, string content, string title, string key);
}
