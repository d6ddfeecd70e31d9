using Arena.Game.UI.Views.Popups;

namespace Arena.Game.UI.Mediators;

/// <summary>Only shows the popup. The game's flow hears what the player chooses.</summary>
public sealed class RespawnViewMediator(IWindowModelsFactory windowModelsFactory) : IViewMediator, INeedInitialize
{
    private RespawnViewModel _respawnViewModel = null!;

    public void Initialize()
    {
        _respawnViewModel = windowModelsFactory.Build<RespawnViewModel>(asSingle: true);
        _respawnViewModel.TryShow.AddListener(_ => Enable());
    }

    public void Enable() => _respawnViewModel.Show.Execute(null);

    public void Disable()
    {
    }
}
