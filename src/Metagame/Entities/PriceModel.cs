/*
 * Checks and pays prices. A resource price is checked as a whole before anything is taken, so a
 * price that is too high leaves the inventory as it was. A store price takes nothing from the
 * inventory.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class PriceModel(IResourceModel resourceModel) : IPriceModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);

    public void PayPrice(Inventory inventory, IPrice price)
    {
        this.RequirePayable(inventory, price);
        if (price is not ResourcePrice resourcePrice) return;
        foreach (var resource in resourcePrice.Resources) _resourceModel.TakeResource(inventory, resource);
    }

    public bool CanPayPrice(Inventory inventory, IPrice price)
    {
        AssertUtils.NotNull(inventory);
        AssertUtils.NotNull(price);
        // With 100 cash, a price of 60 and 60 cash fails, because each part is checked as the
        // total of 120. A price without resources can always be paid.
        return price switch
        {
            InAppPurchasePrice => true,
            ResourcePrice { Resources: var resources } =>
                resources.All(resource => _resourceModel.CanTakeResource(inventory, GetTotal(resources, resource))),
            _ => throw new NotImplementedException($"The price type {price.GetType().Name} is not supported"),
        };
    }

    // A price may name the same resource twice; each part could be affordable and the whole not.
    private static IResource GetTotal(IResource[] resources, IResource identity) =>
        resources.Where(identity.IsMatch).Aggregate(Resource.Add);
}
