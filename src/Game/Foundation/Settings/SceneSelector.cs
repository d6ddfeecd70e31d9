namespace Arena.Game.Foundation.Settings;

/// <summary>Names a scene.</summary>
public sealed record SceneSelector(string Scene)
{
    public override string ToString() => Scene;
}
