/*
 * Holds the delay of the revive screen and logs the settings text whenever GetSettings fetches it.
 */
namespace Arena.Game.Services.Remote;

public sealed class ReviveSettings : CloudSettings
{
    public float ShowScreenDelay = 1.5f;

    public override string GetSettings(ILogger logger)
    {
        var settings = base.GetSettings(logger);
        logger.Warning("ReviveScreen\n" + settings);
        return settings;
    }
}
