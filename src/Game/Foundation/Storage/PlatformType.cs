namespace Arena.Game.Foundation.Storage;

/// <summary>A value that may differ from platform to platform.</summary>
public record PlatformType<T>(T Android, T Ios, T Desktop)
{
    /// <summary>The game is tuned for one platform and uses its value everywhere.</summary>
    public T Value => Android;
}

public sealed record PlatformFloat(float Android, float Ios, float Desktop) : PlatformType<float>(Android, Ios, Desktop);

public sealed record PlatformString(string Android, string Ios, string Desktop) : PlatformType<string>(Android, Ios, Desktop);
