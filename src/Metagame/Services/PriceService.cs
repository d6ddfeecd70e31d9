/*
 * Answers whether the player's current inventory covers a price. It only asks the price model;
 * taking the payment is left to the services that sell.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class PriceService(IGameStateStorage gameStateStorage, IPriceModel priceModel) : IPriceService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IPriceModel _priceModel = AssertUtils.NotNull(priceModel);

    public bool CanPay(IPrice price)
    {
        AssertUtils.NotNull(price);
        return _priceModel.CanPayPrice(_gameStateStorage.GetInventory(), price);
    }
}
