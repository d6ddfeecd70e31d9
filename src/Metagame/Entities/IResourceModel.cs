namespace Arena.Common.Metagame.Entities;

/// <summary>Moves resources of any kind in and out of an inventory.</summary>
public interface IResourceModel
{
    void AddResource(Inventory inventory, IResource resource);
    void TakeResource(Inventory inventory, IResource resource);
    bool CanTakeResource(Inventory inventory, IResource resource);

    /// <param name="inventory">Where to look.</param>
    /// <param name="resourceIdentity">Any resource of the wanted kind and id; its amount plays no part.</param>
    int GetResourceAmount(Inventory inventory, IMatchable<IResource> resourceIdentity);
}
