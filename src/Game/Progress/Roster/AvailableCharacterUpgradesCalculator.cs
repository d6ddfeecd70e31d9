using Arena.Game.Foundation.Signals;

namespace Arena.Game.Progress.Roster;

/// <summary>
/// Counts the skills that can be learnt now, for the badges. Cash and new skills change them, and so do new heroes, who come after a
/// level: the lobby has them counted again.
/// </summary>
public sealed class AvailableCharacterUpgradesCalculator(
    IInventoryService inventoryService,
    ICharactersProvider charactersProvider,
    ISkillService skillService,
    IVisualNotificationsService notificationsService,
    ISignalObservable signalObservable) : INeedInitialize, IDisposable
{
    private readonly List<IDisposable> _subscriptions = [];

    public void Initialize()
    {
        inventoryService.GetCash().Subscribe(_ => Recalculate()).AddTo(_subscriptions);
        signalObservable.Subscribe<SkillObtainedSignal>(Recalculate);
    }

    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
        _subscriptions.Clear();
        signalObservable.Unsubscribe<SkillObtainedSignal>(Recalculate);
    }

    public void Recalculate()
    {
        var total = 0;
        foreach (var character in charactersProvider.AllCharacters)
        {
            var count = skillService.GetAvailableSkills(character.Id).Count;
            notificationsService.SetAmount(VisualNotificationsList.SkillsOf(character.Id), count);
            total += count;
        }

        notificationsService.SetAmount(VisualNotificationsList.AvailableCharacterSkillsUpgrades, total);
    }
}
