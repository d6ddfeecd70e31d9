using System.Diagnostics;
using Arena.Engine.Logging;
using Arena.Engine.Platform;

namespace Arena.Engine.Desktop.Window;

/// <param name="open">Hands a page to the system; the browser unless a test says otherwise.</param>
public sealed class DesktopPlatform(ILogger logger, Action<Uri>? open = null) : IPlatform
{
    private readonly Action<Uri> _open = open ?? OpenInBrowser;

    /// <summary>The system would also start programs and open files; those are refused.</summary>
    public void OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttps
            && page.Scheme != Uri.UriSchemeHttp)
        {
            logger.Error($"'{address}' is no address of the web and is not opened.");
            return;
        }

        try
        {
            _open(page);
        }
        catch (Exception error)
        {
            logger.Error("Platform", error);
        }
    }

    private static void OpenInBrowser(Uri page) =>
        Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
}
