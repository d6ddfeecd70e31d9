namespace Arena.Game.Foundation.Settings;

public sealed class ConfigProviderService(ISaveLoadConfigService saveLoadConfigService) : IConfigProviderService
{
    public T Get<T>() where T : class => saveLoadConfigService.Load<T>() ?? throw Missing<T>("");

    public T Get<T>(string name) where T : class => saveLoadConfigService.Load<T>(name) ?? throw Missing<T>($" named '{name}'");

    private static ConfigurationException Missing<T>(string named) =>
        new($"There is no {typeof(T).Name}{named} among the settings. Add it to ConfigData.");
}
