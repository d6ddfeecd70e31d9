namespace Arena.Game.UI.Views.Badges;

/// <summary>Registers the place that a resource flies to, while enabled.</summary>
public sealed class ViewAnchor : Component
{
    private IViewAnchorProviderService _anchorProviderService = null!;

    /// <summary>Defaults to the object's own rectangle.</summary>
    public Rectangle? Anchor { get; set; }

    public ResourceType Resource { get; set; }

    public void Construct(IViewAnchorProviderService anchorProviderService) => _anchorProviderService = anchorProviderService;

    protected override void OnCreated() => Anchor ??= Object.Rectangle();
    protected override void OnEnabled() => _anchorProviderService.Add(Resource, Anchor!);
    protected override void OnDisabled() => _anchorProviderService.Remove(Resource, Anchor!);
}
