/*
 * Fills the poster that AdCard has laid out. Construct brings the services and has to run before
 * the first OnEnabled, which moves on to the next hero and sets his pictures, name, slogan and
 * skill icons.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Services;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Mediators;

namespace Arena.Content.Services;

/// <summary>Presents another hero each time it is shown, with the last skills of his tree.</summary>
public sealed class AdPoster : Component
{
    private ICharacterConfiguration _heroes = null!;
    private ISkillService _skills = null!;
    private HeroSprites _sprites = null!;
    private SkillPreviews _previews = null!;
    /// <summary>
    /// Counts the showings of this poster and picks both hero and slogan.
    /// </summary>
    private int _shown;

    public required Image Figure { get; init; }
    public required Image Glow { get; init; }
    public required LocalizedTextMeshController HeroName { get; init; }
    public required LocalizedTextMeshController Slogan { get; init; }
    public required IReadOnlyList<SkillIconView> Skills { get; init; }

    public void Construct(ICharacterConfiguration heroes, ISkillService skills, HeroSprites sprites, SkillPreviews previews) =>
        (_heroes, _skills, _sprites, _previews) = (heroes, skills, sprites, previews);

    protected override void OnEnabled()
    {
        var heroes = _heroes.GetAllCharacters();
        // The counter goes up before it is used, so with five heroes the first showing takes index
        // 1 and the fifth wraps round to 0. At least one hero has to exist, as the remainder by
        // zero throws.
        var hero = heroes[++_shown % heroes.Count];
        Figure.Sprite = _sprites.Get(hero, skin => skin.PromoCharacterSprite);
        Glow.Sprite = _sprites.Get(hero, skin => skin.PromoCharacterGlowSprite);
        HeroName.SetKey(PhraseList.NameOf(hero));
        Slogan.SetKey(ServiceTexts.AdSlogans[_shown % ServiceTexts.AdSlogans.Length]);
        // Zip stops at the shorter side, so a tree with fewer skills than icons leaves the last
        // icons unbound.
        foreach (var (view, slot) in Skills.Zip(_skills.GetSkillsTree(hero).TakeLast(Skills.Count)))
        {
            var icon = new SkillIconViewModel();
            // Shown at the top level whatever the player owns.
            _previews.FillIcon(icon, slot.Skill.Id, SkillIconViewModel.SkillUpgradeState.MaxLevel);
            view.Bind(icon);
        }
    }
}
