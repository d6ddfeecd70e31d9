namespace Arena.Game.Foundation.Settings;

public sealed class ConfigProviderService(ISaveLoadConfigService saveLoadConfigService) : IConfigProviderService
{
    public T Get<T>() where T : class => saveLoadConfigService.Load<T>()!;

    public T Get<T>(string name) where T : class => saveLoadConfigService.Load<T>(name)!;
}
