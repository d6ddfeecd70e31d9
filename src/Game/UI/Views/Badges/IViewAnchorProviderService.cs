namespace Arena.Game.UI.Views.Badges;

/// <summary>Knows where on the screen collected things fly to.</summary>
public interface IViewAnchorProviderService
{
    /// <summary>The last one that was added and is still there.</summary>
    Rectangle? Get(ResourceId resource);
    void Add(ResourceId resource, Rectangle anchor);
    void Remove(ResourceId resource, Rectangle anchor);
}
