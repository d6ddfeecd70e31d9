namespace Arena.Game.Progress;

/// <summary>Writes and reads saved games and the game configuration.</summary>
public interface IDataSerializer
{
    string Serialize(object obj);
    object Deserialize(string serializedData, Type type);
}
