using Arena.Engine.Interface.Controls;
using Arena.Engine.Platform;

namespace Arena.Game.Services.Links;

/// <summary>Has buttons open the privacy policy and the terms of use, by the addresses at the moment of the click.</summary>
public sealed class PrivacyButtons : Component
{
    private IPlatform _platform = null!;

    public required ServiceData Data { get; init; }
    public IReadOnlyList<Button> Privacy { get; init; } = [];
    public IReadOnlyList<Button> Terms { get; init; } = [];

    public void Construct(IPlatform platform) => _platform = platform;

    protected override void OnStart()
    {
        foreach (var button in Privacy) button.Clicked += () => _platform.OpenUrl(Data.PrivacyUrl);
        foreach (var button in Terms) button.Clicked += () => _platform.OpenUrl(Data.TermsUrl);
    }
}
