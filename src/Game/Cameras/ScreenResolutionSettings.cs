namespace Arena.Game.Cameras;

/// <summary>Wide pictures are seen from nearer than narrow ones.</summary>
public sealed class ScreenResolutionSettings(params IEnumerable<ResolutionContainer> resolutions)
{
    private readonly ResolutionContainer[] _resolutions =
        [.. resolutions.OrderBy(resolution => resolution.Aspect)];

    /// <summary>Blended between the next smaller and the next larger one. Beyond the ends these hold.</summary>
    public CameraOffsetSettings GetOffsetSettings(float aspectRatio)
    {
        var index = Array.FindIndex(_resolutions, resolution => resolution.Aspect >= aspectRatio);
        if (index < 0) return _resolutions[^1].Settings;
        if (index == 0) return _resolutions[0].Settings;
        var (from, to) = (_resolutions[index - 1], _resolutions[index]);
        return CameraOffsetSettings.Lerp(from.Settings, to.Settings, (aspectRatio - from.Aspect) / (to.Aspect - from.Aspect));
    }
}

public readonly record struct ResolutionContainer(float Aspect, CameraOffsetSettings Settings);
