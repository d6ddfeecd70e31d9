using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.RewardCases;

/// <summary>One case: closed and free, closed behind an advertisement, or open with what it gave.</summary>
public sealed class LevelRewardsHyperCasualCaseView : ComponentViewBase<LevelRewardsHyperCasualCaseViewModel>
{
    /// <summary>Lies under <see cref="NotCollectedRoot"/>.</summary>
    public required Button OpenButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required Image CountableRewardIcon { get; init; }
    public required Label RewardCountLabel { get; init; }
    public required SceneObject GenericCaseIcon { get; init; }
    public required SceneObject BossCaseIcon { get; init; }
    public required SceneObject CollectedRoot { get; init; }
    public required SceneObject NotCollectedRoot { get; init; }
    public required SceneObject AdsRoot { get; init; }
    public required SceneObject FreeRoot { get; init; }

    /// <summary>Lies under <see cref="CollectedRoot"/>.</summary>
    public required SceneObject BestRoot { get; init; }

    public bool IsCollected
    {
        set
        {
            NotCollectedRoot.SetActive(!value);
            CollectedRoot.SetActive(value);
            RewardCountLabel.Object.SetActive(value);
            CountableRewardIcon.Object.SetActive(value);
        }
    }

    public bool IsFree
    {
        set
        {
            FreeRoot.SetActive(value);
            AdsRoot.SetActive(!value);
        }
    }

    public bool IsBoss
    {
        set
        {
            BossCaseIcon.SetActive(value);
            GenericCaseIcon.SetActive(!value);
        }
    }

    public int Amount
    {
        set => RewardCountLabel.Text = value.ToString();
    }

    public Sprite? RewardIcon
    {
        set => CountableRewardIcon.Sprite = value;
    }

    public bool IsBest
    {
        set => BestRoot.SetActive(value);
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        OnClick(OpenButton, () => Model.Click.Execute(Model));
        Model.Transform.Value = Transform;
    }
}
