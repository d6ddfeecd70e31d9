namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class CharacterSelectViewModel : ScreenViewModelBase
{
    [CollectionBinding("AddCharacter")]
    public IReactiveCollection<CharacterSelectButtonViewModel> Characters { get; } =
        new ReactiveCollection<CharacterSelectButtonViewModel>();
}
