using Arena.Common.Metagame.Services;
using Arena.Game.Foundation.Localization;
using Arena.Game.Services;

namespace Arena.Content.Interface.Widgets;

/// <summary>Writes a hero's name into its label whenever that appears: the selected hero's, or that of the next one to be hired.</summary>
public sealed class HeroName(LocalizedTextMeshController text, bool isNextToHire) : Component
{
    private Func<CharacterId?>? _findHero;

    public void Construct(ICharactersProvider characters, ICharacterUnlockProvider unlocks) =>
        _findHero = isNextToHire ? () => unlocks.Get().NextCharacter : () => characters.SelectedCharacter?.Id;

    protected override void OnEnabled()
    {
        if (_findHero?.Invoke() is { } hero) text.SetKey(PhraseList.NameOf(hero));
    }
}
