using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.RewardCases;

/// <summary>The level's cash and a row of cases. The way out appears with the first press on a case.</summary>
public sealed class LevelRewardsHyperCasualCasesView : LastPageViewBase<LevelRewardsHyperCasualCasesViewModel>
{
    public required Button CloseButton { get; init; }
    public required SceneObject BossHeader { get; init; }
    public required SceneObject GenericHeader { get; init; }
    public required SceneObject BestRewardView { get; init; }
    public required Label MissionRewardValue { get; init; }
    public required Label BestRewardValue { get; init; }
    public required Transform Content { get; init; }

    public bool IsBoss
    {
        set
        {
            BossHeader.SetActive(value);
            GenericHeader.SetActive(!value);
            BestRewardView.SetActive(!value);
        }
    }

    public int LevelReward
    {
        set => MissionRewardValue.Text = value.ToString();
    }

    public int BestCaseReward
    {
        set => BestRewardValue.Text = value.ToString();
    }

    private ItemViews<LevelRewardsHyperCasualCaseViewModel> Cases => field ??= new(ComponentFactory, Content);

    public void AddCases(LevelRewardsHyperCasualCaseViewModel model) => Cases.Add(model);

    /// <summary>Cases go all together, by <see cref="ClearCases"/>.</summary>
    public void RemoveCases(LevelRewardsHyperCasualCaseViewModel model)
    {
    }

    public void ClearCases() => Cases.Clear();

    protected override void OnBind()
    {
        Listen(Model.ClearCases, ClearCases);
        Listen(Model.ShowCloseButton, () => CloseButton.Object.SetActive(true));
        OnClick(CloseButton, Close);
        Model.RewardTransform.Value = MissionRewardValue.Transform;
    }

    protected override void OnEnabled()
    {
        CloseButton.Object.SetActive(false);
        WhenLaidOut(Model.CollectMissionReward.Execute);
    }
}
