/*
 * Serves three camera orbits from encrypted preferences, with the authored ones as defaults. The
 * authored switch LoadConfigsFromPrefs governs both directions: while it is off, reads return the
 * authored orbit and writes are dropped.
 */
using Arena.Engine.Cameras;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Cameras;

/// <summary>The authored circles, or those that the player has chosen in their place.</summary>
public sealed class PlayerCameraConfig(ThirdPersonCameraConfig authored, IEncryptedPreferences preferences) : IThirdPersonCameraConfig
{
    /// <summary>
    /// Part of the stored names, such as CameratopOrbit_height. Changing one cuts players off from
    /// the values they have saved.
    /// </summary>
    private const string TopOrbitKey = "topOrbit";
    private const string MiddleOrbitKey = "middleOrbit";
    private const string BottomOrbitKey = "bottomOrbit";

    public Orbit TopOrbit
    {
        get => Get(TopOrbitKey, authored.TopOrbit);
        set => Set(TopOrbitKey, value);
    }

    public Orbit MiddleOrbit
    {
        get => Get(MiddleOrbitKey, authored.MiddleOrbit);
        set => Set(MiddleOrbitKey, value);
    }

    public Orbit BottomOrbit
    {
        get => Get(BottomOrbitKey, authored.BottomOrbit);
        set => Set(BottomOrbitKey, value);
    }

    /// <summary>
    /// Built anew at each read, so replacing an element of the array stores nothing.
    /// </summary>
    public Orbit[] Orbits => [TopOrbit, MiddleOrbit, BottomOrbit];

    /// <summary>
    /// Height and radius fall back separately, so one may be stored while the other is authored.
    /// </summary>
    private Orbit Get(string key, Orbit orbit) => !authored.LoadConfigsFromPrefs
        ? orbit
        : new(preferences.GetFloat(HeightKey(key), orbit.Height), preferences.GetFloat(RadiusKey(key), orbit.Radius));

    private void Set(string key, Orbit orbit)
    {
        if (!authored.LoadConfigsFromPrefs) return;
        preferences.SetFloat(HeightKey(key), orbit.Height);
        preferences.SetFloat(RadiusKey(key), orbit.Radius);
    }

    private static string HeightKey(string orbit) => $"Camera{orbit}_height";
    private static string RadiusKey(string orbit) => $"Camera{orbit}_radius";
}
