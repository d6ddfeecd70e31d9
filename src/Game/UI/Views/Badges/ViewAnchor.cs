namespace Arena.Game.UI.Views.Badges;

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
