using Arena.Game.Foundation.Localization;
using Arena.Game.Lobby;
using Arena.Game.Progress.Roster;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>Keeps the selected hero on the stand, which renders only while the preview is shown.</summary>
public sealed class CharacterPreviewViewMediator(
    IViewCharactersProvider charactersProvider, ICharacterUpgradeService upgradeService, IUnitStand stand,
    IDefaultCharacterSkinSetConfiguration defaultSkins, ICharacterSkinSetConfig skins, LanguageController languages)
    : WindowMediator<PreviewCharacterViewModel>
{
    protected override PreviewCharacterViewModel BuildViewModel() =>
        WindowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).PreviewCharacterViewModel;

    protected override void OnInitialize()
    {
        charactersProvider.CharacterSelected += SetCharacter;
        upgradeService.OnNextCharacterUnlocked += OnNextCharacterUnlocked;
        Lifetime.Add(new Cleanup(() =>
        {
            charactersProvider.CharacterSelected -= SetCharacter;
            upgradeService.OnNextCharacterUnlocked -= OnNextCharacterUnlocked;
        }));
    }

    protected override void OnEnable()
    {
        Show();
        stand.AddWatcher();
        SetCharacter(charactersProvider.SelectedCharacter!);
    }

    protected override void OnDisable() => stand.RemoveWatcher();

    private void SetCharacter(ICharacterProgressInfo character)
    {
        stand.SetCharacter(character.Preset, skins.GetCharacterSkinConfig(defaultSkins.GetDefaultCharacterSkin(character.Id)).Skin);
        UpdateCharacterInfo(character);
    }

    private void OnNextCharacterUnlocked(CharacterUpgradeResponse response) => UpdateCharacterInfo(charactersProvider.SelectedCharacter!);

    private void UpdateCharacterInfo(ICharacterProgressInfo character)
    {
        ViewModel.SkinRender.Value = stand.CurrentTexture;
        ViewModel.Name.Value = character.Preset.Name(languages);
        ViewModel.IsAvailable.Value = character.IsObtained;
    }
}
