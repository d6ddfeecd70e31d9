using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.TrySkill;

public sealed class TrySkillView : PopupViewBase<TrySkillViewModel>
{
    public required Button BackButton { get; init; }
    public required Button CloseButton { get; init; }
    public required Button WatchButton { get; init; }
    public required ProcessingButtonView WatchAdProcessingButton { get; init; }
    public required SkillIconView SkillIconView { get; init; }
    public required LocalizedTextMeshController NameLabel { get; init; }
    public required FilmPreview Film { get; init; }
    public required Transform CombosParent { get; init; }

    public string SkillName
    {
        set => NameLabel.SetKey(value);
    }

    public Sprite? SkillPreviewImage
    {
        set => Film.Still = value;
    }

    public VideoClip? SkillPreviewVideoClip
    {
        set => Film.Clip = value;
    }

    protected override void OnBind()
    {
        SkillIconView.Bind(Model.SkillIconViewModel);
        ShowEach(Model.ComboViewModels, CombosParent);
        WatchAdProcessingButton.Bind(Model.WatchAdButton);
        OnClick(WatchButton, Model.WatchAd);
        OnClick(BackButton, Close);
        OnClick(CloseButton, Close);
    }
}
