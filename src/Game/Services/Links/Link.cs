using Arena.Engine.Platform;

namespace Arena.Game.Services.Links;

/// <summary>An address for a button to open.</summary>
public sealed class Link : Component
{
    private IPlatform _platform = null!;

    public string Url { get; set; } = "";

    public void Construct(IPlatform platform) => _platform = platform;

    public void OpenUrl() => _platform.OpenUrl(Url);
}
