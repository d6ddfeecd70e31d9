namespace Arena.Game.Services;

/// <summary>Bound under this interface, it is initialised once, as soon as the saved game is open.</summary>
public interface INeedInitialize
{
    void Initialize();
}
