namespace Arena.Game.AfterLevel;

/// <summary>The reward screens of one won level. Each object serves one showing.</summary>
public interface IMetaGame
{
    void Show(Action completeAction);

    void Destroy()
    {
    }
}
