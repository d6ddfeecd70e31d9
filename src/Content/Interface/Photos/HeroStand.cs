using Arena.Game.Lobby;

namespace Arena.Content.Interface.Photos;

/// <summary>Where the hero of the skills screen is filmed, from head to foot.</summary>
public static class HeroStand
{
    /// <summary>Beyond the far plane of every camera in an arena.</summary>
    private static readonly Vector3 Site = new(400, 0, 0);

    /// <summary>The interface is lit from the upper right.</summary>
    private static readonly Atmosphere Light = new() { Sun = Vector3.Normalize(new(-0.9f, 0.7f, 0.6f)), MaximumFog = 0 };

    public static readonly Template Template = new("hero stand", stand =>
    {
        stand.SurvivesSceneChange = true;
        stand.Transform.Position = Site;
        var eye = new SceneObject(stand, "camera");
        eye.Transform.LocalRotation = Rotations.Euler(0, 180, 0);
        var camera = new Camera { Target = new(400, 940), FieldOfView = 20, FarPlane = 20, Studio = Light };
        eye.Add(camera);
        stand.Add(new UnitStand { Camera = camera, CameraPosition = new(0, 1.15f, 7.2f) });
    });
}
