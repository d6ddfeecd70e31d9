namespace Arena.Engine.Platform;

/// <summary>The platform of a game without a window. It only lists the addresses that it is asked to open.</summary>
public sealed class HeadlessPlatform : IPlatform
{
    public List<string> Opened { get; } = [];

    public void OpenAddress(string address) => Opened.Add(address);
}
