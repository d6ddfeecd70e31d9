namespace Arena.Game.Foundation.Objects;

/// <summary>Keeps its object when another scene is loaded. It has to be a root by then.</summary>
public sealed class DontDestroyComponent : Component
{
    protected override void OnCreated() => Object.SurvivesSceneChange = true;
}
