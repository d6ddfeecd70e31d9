namespace Arena.Game.Services.Notifications;

public interface INotifiaction
{
    bool IsNeedToSchedule();
}

/// <summary>Without a condition it is never planned.</summary>
public sealed class Notification(Func<bool>? isNeedEvent) : INotifiaction
{
    public bool IsNeedToSchedule() => isNeedEvent?.Invoke() ?? false;
}
