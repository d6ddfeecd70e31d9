using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>The circles on which the battle's camera goes round the hero, as they are authored.</summary>
public sealed class ThirdPersonCameraConfig
{
    /// <summary>The player may have his own. Without it his settings have no effect.</summary>
    public bool LoadConfigsFromPrefs { get; set; }

    public Orbit TopOrbit { get; set; }
    public Orbit MiddleOrbit { get; set; }
    public Orbit BottomOrbit { get; set; }
}
