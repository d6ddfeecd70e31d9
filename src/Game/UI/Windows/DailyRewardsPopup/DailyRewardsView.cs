using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.DailyRewardsPopup;

/// <summary>
/// A row of rewards with a line through their buttons. Every showing has a view of its own, which ends when it is hidden.
/// </summary>
public sealed class DailyRewardsView : PopupViewBase<DailyRewardsViewModel>
{
    public required Transform RewardsRoot { get; init; }
    public required Label Timer { get; init; }
    public required Button CloseButton { get; init; }
    public required Polyline Line { get; init; }

    private ItemViews<DailyRewardsItemViewModel> Rewards => field ??= new(ComponentFactory, RewardsRoot);

    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        Dispose();
        Object.Destroy();
    }

    protected override void OnBind()
    {
        OnClick(CloseButton, Model.Back);
        Listen(Model.Refresh, Refresh);
    }

    private void Refresh()
    {
        Rewards.Show(Model.DailyRewardsItemViewModels);
        Object.StopRoutines();
        StartRoutine(CoroutineExtention.WaitForEndOfFrameAndStart(DrawLine));
        StartRoutine(Countdown.Tick(Model.UpdateTimer, Model.RefreshTimer, text => Timer.Text = text));
    }

    private void DrawLine()
    {
        Line.Points.Clear();
        if (Rewards.Count > 0) Line.Points.AddRange(PointOf(Rewards[0]), PointOf(Rewards[^1]));
    }

    private Vector2 PointOf(ViewBase<DailyRewardsItemViewModel> item) =>
        Line.Rectangle.FromCanvas(((DailyRewardsItemView)item).ButtonRoot.Position.AsVector2());
}
