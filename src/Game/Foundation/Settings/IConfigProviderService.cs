namespace Arena.Game.Foundation.Settings;

/// <summary>Hands out authored settings by their exact type, the same object each time. Cheap enough to ask on every use.</summary>
public interface IConfigProviderService
{
    T Get<T>() where T : class;
    T Get<T>(string name) where T : class;
}
