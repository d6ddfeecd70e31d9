namespace Arena.Game.UI.Mediators;

/// <summary>A window without its mediator here never appears.</summary>
public sealed class ViewMediatorInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Single<BattleScreenViewMediator>().AsInterfaces();
        container.Single<RespawnViewMediator>().AsInterfaces();
        container.Single<PauseViewMediator>().AsInterfaces();
        container.Single<CombatMessagesViewMediator>().AsInterfaces();
        container.Single<ComboMeterPopupViewMediator>().AsInterfaces();
        container.Single<EnemyHealthViewMediator>().AsInterfaces();
        container.Single<SkillCooldowns>();
        container.Single<InputPopupViewMediator>().AsInterfaces();
    }
}
