using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillsScreenView : ScreenViewBase<SkillsScreenViewModel>
{
    public required Button BackButton { get; init; }
    public required PreviewCharacterView CharacterView { get; init; }
    public required CharacterSelectView CharacterSetView { get; init; }
    public required SkillTreeView SkillTreeView { get; init; }

    /// <summary>Unlike other windows it calls back even when it is shown already.</summary>
    public override void Show(Action? completeAction)
    {
        Object.SetActive(true);
        completeAction?.Invoke();
    }

    public override void Hide(Action? completeAction)
    {
        Object.SetActive(false);
        completeAction?.Invoke();
    }

    protected override void OnBind()
    {
        OnClick(BackButton, Model.Back);
        CharacterView.Bind(Model.PreviewCharacterViewModel);
        CharacterSetView.Bind(Model.CharacterSelectViewModel);
        SkillTreeView.Bind(Model.SkillTreeViewModel);
    }
}
