/*
 * Shows a badge by the sum of several counters. Construct stores the service and calls Initialize,
 * which fetches a counter for each of the subclass's Keys and subscribes to it. A change goes
 * through OnValueUpdate to SetNotificationsCount with the new total. Destruction drops the
 * subscriptions.
 */
namespace Arena.Game.UI.Views.Badges;

/// <summary>A small mark on a button. It is there while one of its counters is above zero.</summary>
public abstract class AbstractVisualNotificationView : Component
{
    private readonly List<IReadOnlyReactiveProperty<int>> _amounts = [];
    private readonly List<IDisposable> _subscriptions = [];

    public SceneObject? InfoIcon { get; set; }
    public Label? CountLabel { get; set; }
    public VisualNotificationStyle Style { get; set; }

    protected abstract IReadOnlyList<string> Keys { get; }
    protected int Count => _amounts.Sum(amount => amount.Value);
    protected IVisualNotificationsService? NotificationsService { get; private set; }

    public void Construct(IVisualNotificationsService visualNotificationsService)
    {
        NotificationsService = visualNotificationsService;
        Initialize();
    }

    protected void Initialize()
    {
        // Lets go of the earlier counters first, so that a second call with other keys does not
        // add to the old sum.
        Forget();
        if (NotificationsService is null || Keys.Count == 0) return;
        foreach (var key in Keys) _amounts.Add(NotificationsService.GetAmount(key));
        // Runs after the list is complete, so a callback that comes while subscribing already sums
        // all counters.
        foreach (var amount in _amounts) amount.Subscribe(OnValueUpdate).AddTo(_subscriptions);
    }

    /// <param name="count">Of the one counter that has changed.</param>
    protected virtual void OnValueUpdate(int count) => SetNotificationsCount(Count);

    public void SetNotificationsCount(int count)
    {
        CountLabel?.Object.SetActive(Style == VisualNotificationStyle.Count);
        InfoIcon?.SetActive(Style == VisualNotificationStyle.Info);
        if (CountLabel is not null) CountLabel.Text = count.ToString();
        // Counters of 2 and 0 keep the badge on with 2; a total of 0 turns its whole object off.
        Object.SetActive(count > 0);
    }

    protected override void OnDestroyed() => Forget();

    private void Forget()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
        _subscriptions.Clear();
        _amounts.Clear();
    }
}
