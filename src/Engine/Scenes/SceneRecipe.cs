using Arena.Engine.Composition;

namespace Arena.Engine.Scenes;

/// <summary>What a scene consists of: its root objects, and what its own container binds for them.</summary>
public sealed record SceneRecipe(string Name, params Template[] Objects)
{
    public IInstaller[] Installers { get; init; } = [];
}
