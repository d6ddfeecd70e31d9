using System.Numerics;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;
using Arena.Engine.Reactive;
using Arena.Engine.Scenes;
using Arena.Game.Services;
using Arena.Game.Units;

namespace Arena.Game.UI.Views.Badges;

public enum VisualNotificationStyle
{
    /// <summary>Shows how many there are.</summary>
    Count,

    /// <summary>Only says that there is something.</summary>
    Info,
}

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
        Forget();
        if (NotificationsService is null || Keys.Count == 0) return;
        foreach (var key in Keys) _amounts.Add(NotificationsService.GetAmount(key));
        foreach (var amount in _amounts) amount.Subscribe(OnValueUpdate).AddTo(_subscriptions);
    }

    /// <param name="count">Of the one counter that has changed.</param>
    protected virtual void OnValueUpdate(int count)
    {
        var all = Count;
        CountLabel?.Object.SetActive(Style == VisualNotificationStyle.Count);
        InfoIcon?.SetActive(Style == VisualNotificationStyle.Info);
        if (CountLabel is not null) CountLabel.Text = all.ToString();
        Object.SetActive(all > 0);
    }

    protected override void OnDestroyed() => Forget();

    private void Forget()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
        _subscriptions.Clear();
        _amounts.Clear();
    }
}

public sealed class VisualNotificationKeyView : AbstractVisualNotificationView
{
    public List<string> Selectors { get; set; } = [];

    protected override IReadOnlyList<string> Keys => Selectors;
}

/// <summary>Moves to be noticed.</summary>
public sealed class AnimatedVisualNotificationView : AbstractVisualNotificationView
{
    public List<string> Selectors { get; set; } = [];
    public ClipPlayer? Animation { get; set; }

    protected override IReadOnlyList<string> Keys => Selectors;

    protected override void OnValueUpdate(int count)
    {
        base.OnValueUpdate(count);
        if (count > 0) Animation?.Play();
        else Animation?.Stop();
    }

    protected override void OnEnabled()
    {
        if (Animation is null) return;
        Animation.Rewind();
        Animation.Transform.LocalRotation = Quaternion.Identity;
        if (Count > 0) Animation.Play();
    }
}

/// <summary>Counts what one hero could be given.</summary>
public sealed class VisualNotificationUnitUpgradesView : AbstractVisualNotificationView
{
    public UnitPreset? Preset { get; set; }

    protected override IReadOnlyList<string> Keys =>
        Preset is null ? [] : [$"{Preset.Id}", VisualNotificationsList.SkillsOf($"{Preset.Id}")];

    public void SetUnit(UnitPreset unit)
    {
        Preset = unit;
        Initialize();
    }
}
