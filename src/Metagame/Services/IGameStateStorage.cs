namespace Arena.Common.Metagame.Services;

/// <summary>Keeps the one saved game. Every caller gets the same object until another one is saved.</summary>
public interface IGameStateStorage
{
    bool IsStateExists();
    GameState Get();
    void Save(GameState gameState);
}
