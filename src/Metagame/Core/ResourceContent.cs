/*
 * Wraps a resource as content; matching and cloning are delegated to the resource, so a clone gets
 * its own resource clone.
 */
namespace Arena.Common.Metagame.Core;

public sealed class ResourceContent(IResource resource) : IContent
{
    public IResource Resource { get; private set; } = AssertUtils.NotNull(resource);

    public bool IsMatch(IContent? other) => other is ResourceContent content && content.Resource.IsMatch(Resource);
    public IContent Clone() => new ResourceContent(Resource.Clone());
}
