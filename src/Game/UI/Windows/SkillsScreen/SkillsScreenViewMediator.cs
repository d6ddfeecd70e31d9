namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Opens and closes the screen together with its three panels, which have mediators of their own.</summary>
public sealed class SkillsScreenViewMediator(SkillTreeViewMediator skillTree, IUINavigator uiNavigator)
    : WindowMediator<SkillsScreenViewModel>
{
    protected override void OnInitialize() => On(ViewModel.Back, () => uiNavigator.Back());

    protected override void OnEnable()
    {
        Show();
        ViewModel.CharacterSelectViewModel.TryShow.Execute(null);
        ViewModel.PreviewCharacterViewModel.TryShow.Execute(null);
        skillTree.Enable();
    }

    protected override void OnDisable()
    {
        ViewModel.CharacterSelectViewModel.Hide.Execute(null);
        ViewModel.PreviewCharacterViewModel.Hide.Execute(null);
        skillTree.Disable();
    }
}
