using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SkillPurchase;

/// <summary>The level's cash, the skills that it can buy, and a bonus for an advertisement.</summary>
public sealed class LevelRewardsHyperCasualSkillsView : LastPageViewBase<LevelRewardsHyperCasualSkillsViewModel>
{
    public required Button CloseButton { get; init; }
    public required Button ContinueButton { get; init; }
    public required Button WatchAdButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required Transform ContentParent { get; init; }
    public required RunningCounter MissionReward { get; init; }
    public required SceneObject MissionRewardRoot { get; init; }

    /// <summary>Takes the first one's place when no skill is offered.</summary>
    public required RunningCounter SecondMissionReward { get; init; }

    public required SceneObject SecondMissionRewardRoot { get; init; }
    public required SceneObject Arrow { get; init; }
    public required SceneObject BonusCashRoot { get; init; }
    public required IReadOnlyList<PictureTarget> SkillRenderTextures { get; init; }

    /// <summary>Decoration that is only there with cards.</summary>
    public IReadOnlyList<SceneObject> WithSkills { get; init; } = [];

    public IReadOnlyList<SceneObject> WithoutSkills { get; init; } = [];

    public int LevelReward
    {
        set => MissionReward.Value = SecondMissionReward.Value = value;
    }

    public bool ShowRewardMultiplier
    {
        set
        {
            Arrow.SetActive(value);
            BonusCashRoot.SetActive(value);
        }
    }

    public bool ShowSkills
    {
        set
        {
            foreach (var part in WithSkills.Append(MissionRewardRoot)) part.SetActive(value);
            foreach (var part in WithoutSkills.Append(SecondMissionRewardRoot).Append(ContinueButton.Object)) part.SetActive(!value);
            Model.RewardTransform.Value = (value ? MissionRewardRoot : SecondMissionRewardRoot).Transform;
        }
    }

    private ItemViews<LevelRewardsHyperCasualSkillViewModel> Cards => field ??= new(ComponentFactory, ContentParent);

    public void AddSkills(LevelRewardsHyperCasualSkillViewModel model)
    {
        if (FindCard(model) is not null) return;
        model.RenderTexture.Value = SkillRenderTextures.ElementAtOrDefault(Cards.Count);
        Cards.Add(model);
    }

    public void RemoveSkills(LevelRewardsHyperCasualSkillViewModel model) => Cards.Remove(FindCard(model));
    public void ClearSkills() => Cards.Clear();

    protected override void OnBind()
    {
        Listen(Model.ClearSkills, ClearSkills);
        Model.BonusRewardTransform.Value = BonusCashRoot.Transform;
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        OnClick(WatchAdButton, Model.WatchAd);
        OnClick(ContinueButton, Close);
        OnClick(CloseButton, Close);
    }

    protected override void OnEnabled() => WhenLaidOut(Model.CollectMissionReward.Execute);

    private LevelRewardsHyperCasualSkillViewModel? FindCard(LevelRewardsHyperCasualSkillViewModel model) =>
        Cards.Find(card => card.SkillId.Value == model.SkillId.Value);
}
