using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.DailyRewardsPopup;

public sealed class DailyRewardsItemView : ComponentViewBase<DailyRewardsItemViewModel>
{
    private const float ClaimedRewardAlpha = 0.4f;

    public required ContentItemView ContentItemView { get; init; }
    public required SceneObject CompletedMarker { get; init; }
    public required SceneObject LockedMarker { get; init; }

    /// <summary>Holds the claim button.</summary>
    public required SceneObject CurrentMarker { get; init; }

    public required Button ClaimButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    public Transform ButtonRoot => ClaimButton.Transform;

    public DailyRewardsItemViewModel.State ItemState
    {
        set
        {
            CompletedMarker.SetActive(value == DailyRewardsItemViewModel.State.Completed);
            LockedMarker.SetActive(value == DailyRewardsItemViewModel.State.Locked);
            CurrentMarker.SetActive(value == DailyRewardsItemViewModel.State.Current);
            CanvasGroup.Alpha = value == DailyRewardsItemViewModel.State.Completed ? ClaimedRewardAlpha : 1;
        }
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        ContentItemView.Bind(Model.ContentItemViewModel);
        OnClick(ClaimButton, () => Model.Claim.Execute(Model));
    }
}
