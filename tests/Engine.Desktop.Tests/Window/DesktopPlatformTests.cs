using Arena.Engine.Logging;

namespace Arena.Engine.Desktop.Tests.Window;

public class DesktopPlatformTests
{
    [Theory]
    [InlineData("https://example.org/terms?a=1", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("mailto:a@example.org", false)]
    [InlineData("", false)]
    public void Only_pages_of_the_web_are_opened(string address, bool isOpened)
    {
        var opened = new List<Uri>();
        var log = new MemoryLogger();
        new DesktopPlatform(log, opened.Add).OpenAddress(address);
        Assert.Equal(isOpened ? 1 : 0, opened.Count);
        Assert.Equal(isOpened ? 0 : 1, log.Errors.Count());
    }
}
