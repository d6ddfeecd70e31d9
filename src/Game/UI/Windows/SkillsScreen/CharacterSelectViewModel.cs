/*
 * Holds the strip's hero buttons as a reactive collection, whose binding names
 * CharacterSelectView.AddCharacter as the handler.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class CharacterSelectViewModel : ScreenViewModelBase
{
    [CollectionBinding(nameof(CharacterSelectView.AddCharacter))]
    public IReactiveCollection<CharacterSelectButtonViewModel> Characters { get; } =
        new ReactiveCollection<CharacterSelectButtonViewModel>();
}
