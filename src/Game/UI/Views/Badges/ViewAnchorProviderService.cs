/*
 * Keeps anchors in the order they were added, so removing the newest brings the one before it
 * back.
 */
namespace Arena.Game.UI.Views.Badges;

public sealed class ViewAnchorProviderService : IViewAnchorProviderService
{
    private readonly List<(ResourceId Resource, Rectangle Anchor)> _anchors = [];

    /// <summary>
    /// Without a match FindLast returns the default tuple, whose Anchor is null.
    /// </summary>
    public Rectangle? Get(ResourceId resource) => _anchors.FindLast(entry => entry.Resource == resource).Anchor;
    public void Add(ResourceId resource, Rectangle anchor) => _anchors.Add((resource, anchor));
    public void Remove(ResourceId resource, Rectangle anchor) => _anchors.Remove((resource, anchor));
}
