namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillsScreenViewModel : ScreenViewModelBase
{
    public IActionCommand Back { get; } = new ActionCommand();
    public PreviewCharacterViewModel PreviewCharacterViewModel { get; } = new();
    public CharacterSelectViewModel CharacterSelectViewModel { get; } = new();
    public SkillTreeViewModel SkillTreeViewModel { get; } = new();
}
