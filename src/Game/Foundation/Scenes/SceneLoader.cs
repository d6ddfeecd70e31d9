namespace Arena.Game.Foundation.Scenes;

public interface ISceneLoader
{
    /// <param name="name">The scene takes the place of the present one.</param>
    /// <param name="onLoaded">At once when the scene is there already, otherwise at the end of the frame in which it is.</param>
    /// <param name="reloadCurrentScene">Builds a scene anew that is there already.</param>
    void Load(string name, Action? onLoaded = null, bool reloadCurrentScene = false);
}

public sealed class SceneLoader(World world, ICoroutineRunner coroutineRunner) : ISceneLoader
{
    public void Load(string name, Action? onLoaded = null, bool reloadCurrentScene = false) =>
        coroutineRunner.StartCoroutine(LoadScene(name, onLoaded, reloadCurrentScene));

    private IEnumerator LoadScene(string name, Action? onLoaded, bool reloadCurrentScene)
    {
        if (world.Scenes.ActiveScene != name || reloadCurrentScene)
        {
            yield return world.Scenes.Load(name);
            yield return Wait.EndOfFrame;
        }

        onLoaded?.Invoke();
    }
}
