namespace Arena.Engine.Scenes;

/// <summary>A recipe for scene objects: each build starts from nothing, so copies never share anything by accident.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name => name;

    /// <summary>A new object, switched off. Nothing is injected.</summary>
    public SceneObject Build(World world, SceneObject? parent = null)
    {
        var root = new SceneObject(world, name);
        build(root);
        if (parent is not null) root.SetParent(parent, keepWorldPlace: false);
        return root;
    }

    /// <summary>A new object in its place, switched on. For things that ask nothing of a container.</summary>
    public SceneObject Spawn(World world, Vector3 position)
    {
        var root = Build(world);
        root.Transform.Position = position;
        root.SetActive(true);
        return root;
    }
}
