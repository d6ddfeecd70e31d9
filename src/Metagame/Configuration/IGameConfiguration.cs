namespace Arena.Common.Metagame.Configuration;

public interface IGameConfiguration
{
    /// <summary>What a new game starts with.</summary>
    ContentPackId GetInitialContentPack();
}
