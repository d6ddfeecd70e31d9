using Arena.Engine.Input;
using Arena.Game.Combat.Senders;
using Arena.Game.Levels;
using Arena.Game.UI.Navigation;
using Arena.Game.UI.Views.Battle;
using Arena.Game.UI.Views.Popups;

namespace Arena.Game.UI.Mediators;

/// <summary>Shows how the hero is, and opens the pause.</summary>
public sealed class BattleScreenViewMediator(
    IUnitFactory unitFactory, ICharactersProvider characterProvider, IWindowModelsFactory windowModelsFactory, IUINavigator uiNavigator,
    IConfigProviderService configProviderService, IAssetDatabase assetDatabase, ICharacterSkinSetConfig characterSkinSetConfig,
    IDefaultCharacterSkinSetConfiguration defaultCharacterSkinSetConfiguration, ICurrentLevelService currentLevelService, World world)
    : IViewMediator, INeedInitialize, ITickable
{
    private readonly List<IDisposable> _disposables = [];
    private BattleScreenViewModel _battleViewModel = null!;
    private IUnit? _player;

    private PlayerHealthBarViewModel PlayerHealthBar => _battleViewModel.PlayerHealthBar;

    public void Initialize()
    {
        _battleViewModel = windowModelsFactory.Build<BattleScreenViewModel>(asSingle: true);
        _battleViewModel.TryShow.AddListener(_ => Enable());
        _battleViewModel.Hide.AddListener(_ => Disable());
        _battleViewModel.OpenPause.AddListener(OpenPause);
    }

    public void Enable()
    {
        Disable();
        _battleViewModel.Show.Execute(null);
        _player = unitFactory.Player ?? throw new InvalidOperationException("The battle's screen has no hero to show.");
        ShowLevel();
        ShowPlayer(_player);
    }

    public void Disable()
    {
        foreach (var disposable in _disposables) disposable.Dispose();
        _disposables.Clear();
        _player = null;
    }

    /// <summary>Only a battle can be paused.</summary>
    public void Tick()
    {
        if (_player is not null && world.Input.IsPressed(Key.Escape)) OpenPause();
    }

    private void ShowLevel()
    {
        _battleViewModel.LevelNumber.Value = currentLevelService.LevelNumber;
        _battleViewModel.IsBoss.Value = currentLevelService.Current.BossLevel;
    }

    private void ShowPlayer(IUnit player)
    {
        var skin = defaultCharacterSkinSetConfiguration.GetDefaultCharacterSkin(characterProvider.SelectedCharacter!.Id);
        var portrait = characterSkinSetConfig.GetCharacterSkinConfig(skin).BattleHudSprite;
        PlayerHealthBar.Icon.Value = portrait is { } id ? assetDatabase.GetSpriteAsset(id).Sprite : null;
        player.State.AttackPower.Subscribe(AttackPowerChanged).AddTo(_disposables);

        // The same health as before would not be told again after the reset.
        PlayerHealthBar.Reset.Execute();
        player.Health.ReactiveHealth.Subscribe(_ => PlayerHealthBar.Health.Value = player.Health.CurrentHp / player.Health.MaxHp)
            .AddTo(_disposables);
        PlayerHealthBar.Health.ForceNotify();
    }

    private void AttackPowerChanged(int power) =>
        PlayerHealthBar.Power.Value = power / (float)configProviderService.Get<AttackPowerSettings>().AttackPowerLimit;

    private void OpenPause() => uiNavigator.Show<PauseViewModel>(asSingle: true);
}
