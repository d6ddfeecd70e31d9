using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

/// <summary>
/// What the configuration hides is as if it were absent. It may still be named by rewards, packs and levels; the facades ask here and
/// leave such names out of their answers, so that nobody else has to.
/// </summary>
internal static class VisibleEntries
{
    extension(GameConfig config)
    {
        public IEnumerable<CharacterConfig> VisibleCharacters => config.CharacterSet.Where(character => !character.IsHidden);
        public IEnumerable<SkillConfig> VisibleSkills => config.SkillSet.Where(config.IsVisible);

        /// <summary>A hidden hero takes his skills along.</summary>
        public bool IsVisible(SkillConfig skill) => !skill.IsHidden && config.HasCharacter(skill.CharacterId);

        public bool IsVisible(IContent content) => content switch
        {
            CharacterContent { CharacterId: var id } => config.HasCharacter(id),
            TemporaryCharacterContent { CharacterId: var id } => config.HasCharacter(id),
            SkillContent { SkillId: var id } => config.HasSkill(id),
            TemporarySkillContent { SkillId: var id } => config.HasSkill(id),
            ResourceContent { Resource: CharacterParts { CharacterId: var id } } => config.HasCharacter(id),
            ResourceContent { Resource: CharacterShards { CharacterId: var id } } => config.HasCharacter(id),
            _ => true,
        };

        public bool HasCharacter(CharacterId id) => config.VisibleCharacters.Any(character => character.Id == id);
        public bool HasSkill(SkillId id) => config.SkillSet.Any(skill => skill.Id == id && config.IsVisible(skill));

        /// <summary>In the place of a hidden skill stand those that only it opens, so that the tree holds together.</summary>
        public IEnumerable<SkillId> GetVisibleOrHeirs(SkillId id) =>
            config.HasSkill(id)
                ? [id]
                : config.SkillSet.Where(hidden => hidden.Id == id).SelectMany(hidden => hidden.UnlockSkills)
                    .Where(child => !config.VisibleSkills.Any(skill => skill.UnlockSkills.Contains(child)))
                    .SelectMany(config.GetVisibleOrHeirs);

        /// <summary>Copies, so that a caller may change them.</summary>
        public IReadOnlyList<ContentItem> CopyVisible(IEnumerable<ContentItem> items) =>
            [.. items.Where(item => config.IsVisible(item.Content)).Select(item => item.Clone())];

        /// <summary>False for an offer that was taken out, can't be paid, or has nothing left to give.</summary>
        public bool IsOnSale(OfferId offerId) => config.GetSoldContents(offerId).Any();

        /// <summary>Whatever the offer may grant.</summary>
        public IEnumerable<IContent> GetSoldContents(OfferId offerId) =>
            config.OfferSet.Where(offer => offer.Id == offerId && config.CanBePaid(offer.Price))
                .SelectMany(offer => config.ContentPackSet.Where(pack => pack.Id == offer.ContentPackId))
                .SelectMany(pack => pack.DropSet).SelectMany(entry => entry.ContentDrop)
                .Select(drop => drop.Content).Where(config.IsVisible);

        public bool HasPurchase(InAppPurchaseId id) => config.InAppPurchaseSet.Any(purchase => purchase.Id == id);

        private bool CanBePaid(IPrice price) => price is not InAppPurchasePrice { PurchaseId: var id } || config.HasPurchase(id);
    }
}
