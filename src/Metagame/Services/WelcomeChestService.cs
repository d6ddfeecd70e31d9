/*
 * Gives the player the welcome chest and remembers that it was shown. The entity is rebuilt from
 * the saved game on each use, so it follows whichever game is stored.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class WelcomeChestService(
    IGameStateStorage gameStateStorage, IResourceModel resourceModel, IChestConfiguration chestConfiguration)
    : IWelcomeChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.NotNull(chestConfiguration);

    public WelcomeChest GetWelcomeChest() => new(_gameStateStorage.Get(), _chestConfiguration);

    /// <summary>
    /// Adds the reward on each call, whether or not the chest was shown; calling it once is up to
    /// the caller.
    /// </summary>
    public void AddWelcomeChest() =>
        _gameStateStorage.Change(game => _resourceModel.AddResource(game.Inventory, GetWelcomeChest().Reward));

    public void SetWelcomeChestShown() => _gameStateStorage.Change(_ => { GetWelcomeChest().IsShown = true; });
}
