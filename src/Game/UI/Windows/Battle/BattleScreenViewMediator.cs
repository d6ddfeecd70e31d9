using Arena.Engine.Input;
using Arena.Game.Combat.Senders;
using Arena.Game.Levels;

namespace Arena.Game.UI.Windows.Battle;

/// <summary>Shows the hero's health and power, and opens the pause.</summary>
public sealed class BattleScreenViewMediator(
    IUnitFactory unitFactory, ICharactersProvider characterProvider, IUINavigator uiNavigator, IConfigProviderService configProviderService,
    HeroSprites heroSprites, ICurrentLevelService currentLevelService, World world)
    : WindowMediator<BattleScreenViewModel>, ITickable
{
    private PlayerHealthBarViewModel PlayerHealthBar => ViewModel.PlayerHealthBar;
    private PauseViewModel Pause => field ??= WindowModelsFactory.Build<PauseViewModel>(asSingle: true);

    private SettingsPopupViewModel Settings => field ??= WindowModelsFactory.Build<SettingsPopupViewModel>(asSingle: true);
    private CameraSettingsPopupViewModel Camera => field ??= WindowModelsFactory.Build<CameraSettingsPopupViewModel>(asSingle: true);

    /// <summary>Opens the pause, or closes what lies on top. Decided in one place, so one press never does both.</summary>
    public void Tick()
    {
        if (!world.Input.IsPressed(Key.Escape)) return;
        if (IsEnabled) OpenPause();
        else if (Pause.IsShown) Pause.PressClose.Execute();
        else if (Settings.IsShown) Settings.PressClose.Execute();
        else if (Camera.IsShown) Camera.PressClose.Execute();
    }

    protected override void OnInitialize() => On(ViewModel.OpenPause, OpenPause);

    protected override void OnEnable()
    {
        Show();
        ViewModel.LevelNumber.Value = currentLevelService.LevelNumber;
        ViewModel.IsBoss.Value = currentLevelService.Current.BossLevel;
        ShowPlayer(unitFactory.Player ?? throw new InvalidOperationException("The battle's screen has no hero to show."));
    }

    private void ShowPlayer(IUnit player)
    {
        PlayerHealthBar.Icon.Value = heroSprites.Get(characterProvider.SelectedCharacter!.Id, skin => skin.BattleHudSprite);
        PlayerHealthBar.HasPowerBar.Value = KnowsWhatCostsPower(player);
        player.State.AttackPower.Subscribe(AttackPowerChanged).AddTo(WhileShown);

        // After the reset, an unchanged health would not reach the view.
        PlayerHealthBar.Reset.Execute();
        player.Health.ReactiveHealth.Subscribe(_ => PlayerHealthBar.Health.Value = player.Health.CurrentHp / player.Health.MaxHp)
            .AddTo(WhileShown);
        PlayerHealthBar.Health.ForceNotify();
    }

    /// <summary>Only the ultimate and finishers do. Without one of them a bar would fill up for nothing.</summary>
    private static bool KnowsWhatCostsPower(IUnit player) =>
        player.CombatManager.ActiveSkills.AllSkills.Any(skill => skill is { Family: SkillFamilies.Ultimate, Enabled: true });

    private void AttackPowerChanged(int power) =>
        PlayerHealthBar.Power.Value = power / (float)configProviderService.Get<AttackPowerSettings>().AttackPowerLimit;

    private void OpenPause()
    {
        if (ViewModel.CanPause) uiNavigator.Show<PauseViewModel>(asSingle: true);
    }
}
