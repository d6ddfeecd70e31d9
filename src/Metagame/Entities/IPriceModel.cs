namespace Arena.Common.Metagame.Entities;

public interface IPriceModel
{
    void PayPrice(Inventory inventory, IPrice price);

    /// <summary>A store price always can: the store has taken the money by then.</summary>
    bool CanPayPrice(Inventory inventory, IPrice price);
}
