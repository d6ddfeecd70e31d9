using System.ComponentModel;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Levels.Research;
using Arena.Game.Lobby;

namespace Arena.Game.Services.Cheats;

/// <summary>What the debug panel offers testers. Its public members are the panel's entries, in this order.</summary>
public sealed class CheatOptions(
    GameStateMachine stateMachine, IGameStateStorage gameStateStorage, ICheatService cheatService,
    INewEnemiesResearcher newEnemiesResearcher, IInventoryDecorator inventoryDecorator, ICharacterConfiguration characterConfiguration,
    ICheatSignalObserver cheatSignalObserver, ICurrentLevelProvider currentLevelProvider, IDebugPanel debugPanel,
    IPreferenceStore preferences, World world) : INotifyPropertyChanged
{
    public event PropertyChangedEventHandler? PropertyChanged;

    public int CashValue { get; set; }
    public int CampaignLevel { get; set; } = 1;
    public bool IsInterstitialEnabled => cheatService.IsInterstitialEnabled;
    public bool IsErrorNotificationEnabled => debugPanel.IsTriggerEnabled && debugPanel.IsErrorNotificationEnabled;

    /// <summary>A negative value takes cash away.</summary>
    public void AddCash()
    {
        cheatService.ApplyContent(new ResourceContent(new Cash(CashValue)));
        inventoryDecorator.Reset();
    }

    public void UnlockAllCharacters() =>
        cheatService.ApplyContent(characterConfiguration.GetAllCharacters().Select(hero => new CharacterContent(hero, level: 1)));

    public void EnableInterstitial()
    {
        cheatService.EnableInterstitialAd();
        OnPropertyChanged(nameof(IsInterstitialEnabled));
    }

    public void DisableInterstitial()
    {
        cheatService.ApplyContent(new NoAdsContent());
        OnPropertyChanged(nameof(IsInterstitialEnabled));
    }

    public void SetCampaignLevel()
    {
        var from = gameStateStorage.Get().CampaignProgress.CurrentLevel;
        cheatService.SetCampaignLevel(CampaignLevel);
        inventoryDecorator.Reset();
        for (var level = from; level < CampaignLevel; level++) newEnemiesResearcher.LevelComplete(level);
        LeaveLobby(new SetCampaignLevelCheatSignal());

        // Wherever the tester is: a battle, a defeat and the rewards all lead on to the arena of the level that is kept here.
        currentLevelProvider.Reset();
        TellBattle(new SetCampaignLevelCheatSignal());
    }

    public void CompleteCampaignLevel()
    {
        LeaveLobby(new CompleteCampaignLevelCheatSignal());
        TellBattle(new CompleteCampaignLevelCheatSignal());
    }

    public void EnableErrorNotification()
    {
        debugPanel.IsTriggerEnabled = debugPanel.IsErrorNotificationEnabled = true;
        OnPropertyChanged(nameof(IsErrorNotificationEnabled));
    }

    public void DisableErrorNotification()
    {
        debugPanel.IsErrorNotificationEnabled = false;
        OnPropertyChanged(nameof(IsErrorNotificationEnabled));
    }

    /// <summary>Ends the program as well: the running game holds the old state, and would write it back with its next save.</summary>
    public void ResetGame()
    {
        preferences.Erase();
        world.Loop.Quit();
    }

    /// <summary>The lobby starts the battle on a cheat signal; the battle then handles the second firing.</summary>
    private void LeaveLobby<TSignal>(TSignal signal) where TSignal : ICheatSignal
    {
        if (stateMachine.ActiveState is GamePreparedState) cheatSignalObserver.Fire(signal);
    }

    private void TellBattle<TSignal>(TSignal signal) where TSignal : ICheatSignal
    {
        world.Clock.IsPaused = false;
        world.Clock.TimeScale = 1;
        cheatSignalObserver.Fire(signal);
    }

    private void OnPropertyChanged(string name) => PropertyChanged?.Invoke(this, new(name));
}
