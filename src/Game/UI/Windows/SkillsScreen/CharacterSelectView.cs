/*
 * Shows a button for each hero of the bound CharacterSelectViewModel, with the locked slot behind
 * them. OnBind adds the heroes already in the collection, and AddCharacter is also the handler
 * that the collection's binding names.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>The strip of heroes. It ends with a locked place for the next one.</summary>
public sealed class CharacterSelectView : ScreenViewBase<CharacterSelectViewModel>
{
    public required Transform Parent { get; init; }
    public required SceneObject LockedCharacterSlotButton { get; init; }

    private ItemViews<CharacterSelectButtonViewModel> Buttons => field ??= new(ComponentFactory, Parent);

    public void AddCharacter(CharacterSelectButtonViewModel character)
    {
        Buttons.Add(character);
        // A button has just been added, so the locked slot is moved behind it again.
        LockedCharacterSlotButton.SiblingIndex = int.MaxValue;
    }

    public void RemoveCharacter(CharacterSelectButtonViewModel character) => Buttons.Remove(character);

    protected override void OnEnabled() => LockedCharacterSlotButton.SetActive(true);

    protected override void OnBind()
    {
        foreach (var character in Model.Characters) AddCharacter(character);
    }
}
