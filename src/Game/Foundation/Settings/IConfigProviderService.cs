namespace Arena.Game.Foundation.Settings;

/// <summary>
/// Hands out authored settings by their exact type, the same object each time; cheap enough to ask on every use.
/// Returns null for one that is not registered. Those that the game asks for are all required members of its settings.
/// </summary>
public interface IConfigProviderService
{
    T Get<T>() where T : class;
    T Get<T>(string name) where T : class;
}
