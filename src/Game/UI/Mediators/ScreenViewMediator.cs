namespace Arena.Game.UI.Mediators;

/// <summary>A mediator that is initialized once the saved game is open, and disposed with its container.</summary>
public abstract class ScreenViewMediator : BaseViewMediator, INeedInitialize, IDisposable
{
    protected IWindowModelsFactory WindowModelsFactory { get; private set; } = null!;

    public void Construct(IWindowModelsFactory windowModelsFactory) => WindowModelsFactory = windowModelsFactory;

    public abstract void Initialize();
    public abstract void Dispose();
}
