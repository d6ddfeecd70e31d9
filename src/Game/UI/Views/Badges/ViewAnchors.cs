using Arena.Engine.Interface;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Settings;

namespace Arena.Game.UI.Views.Badges;

/// <summary>Knows where on the screen collected things fly to.</summary>
public interface IViewAnchorProviderService
{
    /// <summary>The last one that was added and is still there.</summary>
    Rectangle? Get(ResourceId resource);
    void Add(ResourceId resource, Rectangle anchor);
    void Remove(ResourceId resource, Rectangle anchor);
}

public sealed class ViewAnchorProviderService : IViewAnchorProviderService
{
    private readonly List<(ResourceId Resource, Rectangle Anchor)> _anchors = [];

    public Rectangle? Get(ResourceId resource) => _anchors.FindLast(entry => entry.Resource == resource).Anchor;
    public void Add(ResourceId resource, Rectangle anchor) => _anchors.Add((resource, anchor));
    public void Remove(ResourceId resource, Rectangle anchor) => _anchors.Remove((resource, anchor));
}

/// <summary>Makes a place known for as long as it can be seen.</summary>
public sealed class ViewAnchor : Component
{
    private IViewAnchorProviderService _anchorProviderService = null!;

    /// <summary>The object's own one if nothing else is said.</summary>
    public Rectangle? Anchor { get; set; }

    public ResourceId Resource { get; set; }

    public void Construct(IViewAnchorProviderService anchorProviderService) => _anchorProviderService = anchorProviderService;

    protected override void OnCreated() => Anchor ??= Object.Rectangle();
    protected override void OnEnabled() => _anchorProviderService.Add(Resource, Anchor!);
    protected override void OnDisabled() => _anchorProviderService.Remove(Resource, Anchor!);
}
