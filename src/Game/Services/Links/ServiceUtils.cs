using Arena.Engine.Platform;

namespace Arena.Game.Services.Links;

public static class ServiceUtils
{
    /// <summary>Addresses may come from remote settings, and the system would also run programs and open files.</summary>
    public static bool IsWebAddress(string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp);

    /// <summary>Opens pages of the web, and ignores every other address.</summary>
    public static void OpenUrl(this IPlatform platform, string? url)
    {
        if (IsWebAddress(url)) platform.OpenAddress(url!);
    }
}
