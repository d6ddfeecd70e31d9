/*
 * Fills the hero strip from the characters provider and keeps the buttons' selection and badges
 * current. OnEnable first adds the missing buttons and then marks the selected hero; after that,
 * CharacterSelected keeps the mark in step. A click goes the other way: the button's TrySelect
 * asks the provider to select, and the mark waits for the provider's event.
 */
using Arena.Game.Progress.Roster;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Gives every owned hero a button in the strip. Buttons stay for good; only their selection and their badges change.</summary>
public sealed class CharacterSelectViewMediator(
    IViewCharactersProvider charactersProvider, IVisualNotificationsService notifications, HeroSprites heroSprites)
    : WindowMediator<CharacterSelectViewModel>
{
    protected override CharacterSelectViewModel BuildViewModel() =>
        WindowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).CharacterSelectViewModel;

    protected override void OnInitialize()
    {
        charactersProvider.CharacterSelected += NewCharacterSelected;
        // The provider's event holds a reference to this mediator until the handler is taken off.
        Lifetime.Add(new Cleanup(() => charactersProvider.CharacterSelected -= NewCharacterSelected));
    }

    protected override void OnEnable()
    {
        Show();
        AddCharactersToList();

        // A hero who was hired or lent meanwhile is selected without a word to this screen.
        NewCharacterSelected(charactersProvider.SelectedCharacter!);
    }

    private void AddCharactersToList()
    {
        // OnEnable can run again, so heroes whose id already has a button are passed over.
        foreach (var character in charactersProvider.AllCharacters)
            if (ViewModel.Characters.All(button => button.CharacterId.Value != $"{character.Id}"))
                ViewModel.Characters.Add(CreateButton(character));
    }

    private CharacterSelectButtonViewModel CreateButton(ICharacterProgressInfo character)
    {
        var button = new CharacterSelectButtonViewModel();
        button.CharacterId.Value = $"{character.Id}";
        button.Icon.Value = heroSprites.Get(character.Id, skin => skin.CharactersListSprite);
        button.IsObtained.Value = character.IsObtained;
        On(button.TrySelect, id => charactersProvider.TrySelectCharacter(new(id)));
        // The badge follows the amount for the whole Lifetime, not just while enabled, as the
        // button stays too.
        notifications.GetAmount(VisualNotificationsList.SkillsOf($"{character.Id}"))
            .Subscribe(amount => button.HasUpgrades.Value = amount > 0).AddTo(Lifetime);
        return button;
    }

    private void NewCharacterSelected(ICharacterProgressInfo selected)
    {
        foreach (var button in ViewModel.Characters) button.IsSelected.Value = button.CharacterId.Value == $"{selected.Id}";
    }
}
