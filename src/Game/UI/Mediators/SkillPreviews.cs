using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Mediators;

/// <summary>A view model that presents one skill.</summary>
public interface ISkillPreviewModel
{
    IReactiveProperty<string> SkillId { get; }

    /// <summary>Key of the phrase with the name.</summary>
    IReactiveProperty<string> SkillName { get; }

    IReactiveProperty<Sprite?> SkillPreviewImage { get; }
    IReactiveProperty<VideoClip?> SkillPreviewVideoClip { get; }
    SkillIconViewModel SkillIconViewModel { get; }

    /// <summary>What to press. Empty for a skill that works by itself.</summary>
    IReactiveProperty<List<SkillComboViewModel>?> ComboViewModels { get; }
}

/// <summary>Fills in a skill's name, icon, buttons, still and film, for every window that presents one.</summary>
public sealed class SkillPreviews(ISkillConfiguration skillConfiguration, IAssetDatabase assetDatabase)
{
    public void Fill(ISkillPreviewModel preview, SkillId skill, SkillIconViewModel.SkillUpgradeState state)
    {
        FillIcon(preview.SkillIconViewModel, skill, state);
        preview.SkillId.Value = $"{skill}";
        preview.SkillName.Value = skillConfiguration.GetLocalizedNameKey(skill);
        preview.ComboViewModels.Value = [.. skillConfiguration.GetComboSequence(skill).Select(ToViewModel)];
        var (still, film) = (skillConfiguration.GetPreviewIconId(skill), skillConfiguration.GetVideoClipId(skill));
        preview.SkillPreviewImage.Value = string.IsNullOrEmpty(still) ? null : assetDatabase.GetSpriteAsset(still).Sprite;
        preview.SkillPreviewVideoClip.Value = string.IsNullOrEmpty(film) ? null : assetDatabase.GetVideoClipAsset(film).Video;
    }

    public void FillIcon(SkillIconViewModel icon, SkillId skill, SkillIconViewModel.SkillUpgradeState state)
    {
        icon.Icon.Value = assetDatabase.GetSpriteAsset(skillConfiguration.GetIconId(skill)).Sprite;
        icon.SkillState.Value = state;
    }

    private SkillComboViewModel ToViewModel(SkillComboItemData step) => new()
    {
        Icon = assetDatabase.GetSpriteAsset(step.IconId).Sprite,
        IsTap = step.Type == SkillComboItemData.ComboType.Tap,
        Count = step.Count,
    };
}
