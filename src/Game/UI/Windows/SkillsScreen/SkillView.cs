using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>A node of the skill tree.</summary>
public sealed class SkillView : ComponentViewBase<SkillViewModel>
{
    private readonly List<Image> _skillLinks = [];

    public required SceneObject ActiveSkillFrame { get; init; }
    public required Button Button { get; init; }
    public required Image SkillLevelUpBackground { get; init; }
    public required ClipPlayer SkillLevelUpAnimation { get; init; }
    public required SceneObject SkillUpgradeIndicator { get; init; }
    public required SkillIconView SkillIconView { get; init; }
    public required Label LevelText { get; init; }
    public required Color UnavailableSkillLinkColor { get; init; }
    public required Color AvailableSkillLinkColor { get; init; }

    public string SkillId { get; set; } = "";
    public float LevelUpAnimationDuration => SkillLevelUpAnimation.Clip?.Length ?? 0;

    public int Level
    {
        set
        {
            LevelText.Object.SetActive(false);
            LevelText.Text = value.ToString();
        }
    }

    public bool IsSelected
    {
        set => ActiveSkillFrame.SetActive(value);
    }

    public bool IsMaxLevel
    {
        set => SetLinksColor();
    }

    public bool CanUpgradeSkill
    {
        set => SkillUpgradeIndicator.SetActive(value);
    }

    public void AddSkillLink(SceneObject link)
    {
        _skillLinks.Add(link.Require<Image>());
        SetLinksColor();
    }

    public void SetLinksColor()
    {
        foreach (var link in _skillLinks) link.Color = Model.IsMaxLevel.Value ? AvailableSkillLinkColor : UnavailableSkillLinkColor;
    }

    public void PlayLevelUpAnimation() => SkillLevelUpAnimation.Play();

    protected override void OnBind()
    {
        SkillIconView.Bind(Model.SkillIconViewModel);
        Model.SceneObject.Value = Object;
        Model.View.Value = this;
        OnClick(Button, () => Model.Select.Execute(this));
    }
}
