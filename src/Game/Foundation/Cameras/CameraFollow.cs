using Arena.Engine.Scenes;

namespace Arena.Game.Foundation.Cameras;

/// <summary>What the effects ask of a view, for whichever camera shows the battle.</summary>
public sealed class CameraFollow : Component
{
    public float Zoom { get; set; }
    public bool ZoomToPlayer { get; set; }

    /// <summary>The part of the world that is in view.</summary>
    public ViewArea AreaBounds { get; set; }
}

public readonly record struct ViewArea(float XMin, float XMax, float YMin, float YMax);
