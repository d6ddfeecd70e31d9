namespace Arena.Game.Foundation.Scenes;

public interface ISceneLoader
{
    /// <param name="name">The scene takes the place of the present one.</param>
    /// <param name="onLoaded">At once when the scene is there already, otherwise at the end of the frame in which it is.</param>
    /// <param name="reloadCurrentScene">Builds a scene anew that is there already.</param>
    /// <exception cref="KeyNotFoundException">There is no such scene.</exception>
    void Load(string name, Action? onLoaded = null, bool reloadCurrentScene = false);
}

public sealed class SceneLoader(World world, ICoroutineRunner coroutineRunner) : ISceneLoader
{
    public void Load(string name, Action? onLoaded = null, bool reloadCurrentScene = false)
    {
        // Asked for here and not in the routine, where an unknown scene would leave the caller waiting for ever.
        var load = world.Scenes.ActiveScene != name || reloadCurrentScene ? world.Scenes.Load(name) : null;
        coroutineRunner.StartCoroutine(Finish(load, onLoaded));
    }

    private static IEnumerator Finish(SceneLoad? load, Action? onLoaded)
    {
        if (load is not null)
        {
            yield return load;
            yield return Wait.EndOfFrame;
        }

        onLoaded?.Invoke();
    }
}
