using Arena.Engine.Storage;

namespace Arena.Engine.Tests.Stories;

/// <summary>A setting that survives a restart.</summary>
public class SettingTests
{
    [Fact]
    public void Music_once_switched_off_stays_off()
    {
        var folder = Directory.CreateTempSubdirectory("arena-setting-");
        var file = Path.Combine(folder.FullName, "preferences.json");

        using (var store = new FileStore(file, new ConsoleLogger())) new MusicSetting(store).IsOn = false;
        using (var store = new FileStore(file, new ConsoleLogger())) Assert.False(new MusicSetting(store).IsOn);

        folder.Delete(recursive: true);
    }

    private sealed class MusicSetting(IPreferenceStore store)
    {
        public bool IsOn
        {
            get => store.GetInt("Music", 1) != 0;
            set => store.SetInt("Music", value ? 1 : 0);
        }
    }
}
