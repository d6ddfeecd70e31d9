using Arena.Engine.Storage;
using Arena.Game.Services.Notifications;
using Newtonsoft.Json;

namespace Arena.Game.Services.Local;

/// <summary>Keeps the current plan in a file of the data folder. Nothing delivers it while the game is closed.</summary>
public sealed class DesktopNotificationProvider(IDataFolder folder, World world) : INotificationProvider
{
    public const string FileName = "notifications.json";

    private readonly List<object> _plan = [];
    private bool _isSaveDue;

    public void Init() => CancelAll();

    public void CancelAll()
    {
        _plan.Clear();
        SaveSoon();
    }

    public void Schedule(DateTime date, string content, string title, string key)
    {
        _plan.Add(new { date, title, content, key });
        SaveSoon();
    }

    /// <summary>A planning is many calls, and needs one write.</summary>
    private void SaveSoon()
    {
        if (_isSaveDue) return;
        _isSaveDue = true;
        world.InNextFrame(() =>
        {
            _isSaveDue = false;
            folder.Write(FileName, JsonConvert.SerializeObject(_plan, Formatting.Indented));
        });
    }
}
