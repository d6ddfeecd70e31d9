using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Roulette;

/// <summary>The level's cash, plain or multiplied by the sector under a turning arrow.</summary>
public sealed class LevelRewardsHyperCasualRouletteView : ScreenViewBase<LevelRewardsHyperCasualRouletteViewModel>
{
    public const string ArrowClipName = "Roulette";

    private bool _isArrowStopped;

    public required Label BaseRewardLabel { get; init; }
    public required Label MultipliedRewardLabel { get; init; }
    public required Label RewardMultiplierLabel { get; init; }
    public required Button GetBaseRewardButton { get; init; }
    public required Button GetMultipliedRewardButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required LevelRewardsHyperCasualRouletteArrowView ArrowView { get; init; }
    public required ClipPlayer Animation { get; init; }
    public required InterfaceClip FullShowAnimation { get; init; }
    public required InterfaceClip RouletteShowAnimation { get; init; }
    public required ClipPlayer ArrowAnimation { get; init; }

    public int BaseReward
    {
        set => BaseRewardLabel.Text = $"+{value}";
    }

    public int MultipliedReward
    {
        set => MultipliedRewardLabel.Text = $"+{value}";
    }

    public int RewardMultiplier
    {
        set => RewardMultiplierLabel.Text = $"{value}x";
    }

    public float RouletteSpeed
    {
        set => ArrowAnimation[ArrowClipName].Speed = value;
    }

    /// <summary>Called by the show clips. A quick player may have stopped the arrow before it has started.</summary>
    public void AnimationFinished()
    {
        if (!_isArrowStopped) ArrowAnimation.Play();
    }

    protected override void OnBind()
    {
        OnClick(GetBaseRewardButton, Model.GetBaseReward);
        OnClick(GetMultipliedRewardButton, Model.GetMultipliedReward);
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        ArrowView.Bind(Model.ArrowViewModel);
        Listen(Model.PlayShowAnimation, PlayShowAnimation);
        Listen(Model.PlayArrowAnimation, PlayArrow);
        Listen(Model.StopArrowAnimation, StopArrow);
    }

    private void PlayShowAnimation()
    {
        _isArrowStopped = false;
        ArrowAnimation.Stop();
        ArrowAnimation.Clip!.Sample(ArrowAnimation.Object, 0);
        Animation.Clip = Model.ShouldPlayFullShowAnimation.Value ? FullShowAnimation : RouletteShowAnimation;
        Animation.Play();
    }

    private void PlayArrow()
    {
        _isArrowStopped = false;
        ArrowAnimation.Play();
    }

    /// <summary>It keeps its place, and goes on from there.</summary>
    private void StopArrow()
    {
        _isArrowStopped = true;
        var turn = ArrowAnimation[ArrowClipName];
        var time = turn.Time;
        ArrowAnimation.Stop();
        turn.Time = time;
    }
}
