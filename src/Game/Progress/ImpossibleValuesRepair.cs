/*
 * Goes through a loaded game and corrects it in place: heroes first, then inventory, campaign,
 * unlock sequence, offers and rewards, and the selected hero last. Lists lose their unusable
 * entries before the values inside are corrected, because those steps read every entry that is
 * left. GameOpener calls TryRepair after reading and before the migration, and takes false as a
 * reason to begin a new game.
 */
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.State;

namespace Arena.Game.Progress;

/// <summary>
/// Corrects the impossible values of a save that could be read, so that none of them blocks the start.
/// Records of heroes and skills that the configuration does not know are kept: a later one may know them again.
/// </summary>
public sealed class ImpossibleValuesRepair(
    ICharacterConfiguration characters, StartPack startPack, IContentModel contentModel, IDateTimeProvider clock)
{
    // Far beyond any real game, and far enough from the largest integer for all that a game adds.
    private const int HighestLevel = 100_000, LargestAmount = 1_000_000_000;
    /// <summary>
    /// Caps the duration of a timer and also keeps its start this far from the largest date, so
    /// that start plus duration stays within DateTime.
    /// </summary>
    private static readonly TimeSpan LongestTimer = TimeSpan.FromDays(3650);

    /// <summary>Returns false for a save without any hero, which is no game.</summary>
    public bool TryRepair(GameState state)
    {
        var heroes = state.CharacterSet;
        RepairHeroes(heroes.Characters);
        RepairHeroes(heroes.TemporaryCharacters);
        // Counted after the clean-up, so a save whose heroes are all null or nameless is refused
        // too. One that has only temporary heroes passes; RepairSelection then applies the heroes
        // of the start pack.
        if (heroes.Characters.Count + heroes.TemporaryCharacters.Count == 0) return false;

        RepairInventory(state.Inventory);
        RepairCampaign(state.CampaignProgress);
        RepairUnlockSequence(state.CharacterUnlock.UnlockSequence.Sequence);
        RepairOffers(state);
        RepairRewards(state);
        // Comes last, so that content from the start pack is applied to a state whose lists and
        // amounts are already corrected.
        RepairSelection(state);
        return true;
    }

    private static void RepairHeroes(List<CharacterState> heroes)
    {
        KeepNamed(heroes, hero => hero.Id);
        foreach (var hero in heroes)
        {
            hero.Level.Value = Math.Max(1, hero.Level.Value);
            KeepNamed(hero.Skills, skill => skill.Id);
            KeepNamed(hero.TemporarySkills, skill => skill.Id);
            // Unlike heroes, skills may have level 0. The levels -3, 0 and 4 become 1, 0 and 4 for
            // a skill, but 1, 1 and 4 for a hero.
            foreach (var skill in hero.Skills.Concat(hero.TemporarySkills).Where(skill => skill.Level.Value < 0)) skill.Level.Value = 1;
        }
    }

    private void RepairSelection(GameState state)
    {
        var heroes = state.CharacterSet;
        // The save may hold only heroes that the configuration does not know. The First below
        // throws when it finds no known one, so the start pack has to contain a hero that the
        // configuration knows.
        if (!heroes.Characters.Any(IsKnown)) contentModel.ApplyContent(new(state), startPack.DropContent().OfType<CharacterContent>());

        var own = heroes.Characters.First(IsKnown).Id;
        // A known temporary hero may stay selected, but the replacement is taken from the
        // permanent ones.
        if (!CanPlay(heroes.SelectedCharacter)) heroes.SelectedCharacter = own;
        if (!CanPlay(heroes.PreviousSelectedCharacter)) heroes.PreviousSelectedCharacter = own;

        bool IsKnown(CharacterState hero) => characters.IsExists(hero.Id);
        // A null id matches nobody, since heroes without a name were dropped earlier.
        bool CanPlay(CharacterId? id) => heroes.Characters.Concat(heroes.TemporaryCharacters).Any(hero => hero.Id == id && IsKnown(hero));
    }

    private static void RepairInventory(InventoryState inventory)
    {
        inventory.Cash = InRange(inventory.Cash);
        inventory.HeroTokens = InRange(inventory.HeroTokens);
        inventory.AdTokens = InRange(inventory.AdTokens);
        KeepNamed(inventory.CharacterShards, shards => shards.CharacterId);
        KeepNamed(inventory.CharacterParts, parts => parts.CharacterId);
        KeepNamed(inventory.Chests, chests => chests.ChestId);
        // The null entries have to be gone by now, because InRange reads the amount of each entry.
        inventory.CharacterShards = inventory.CharacterShards.ConvertAll(InRange);
        inventory.CharacterParts = inventory.CharacterParts.ConvertAll(InRange);
        inventory.Chests = inventory.Chests.ConvertAll(InRange);
    }

    private static void RepairCampaign(CampaignProgressState campaign)
    {
        campaign.CurrentLevel = Math.Clamp(campaign.CurrentLevel, 1, HighestLevel);
        campaign.CasesMetaGameShownCount = Math.Clamp(campaign.CasesMetaGameShownCount, 0, HighestLevel);
        campaign.BossCasesMetaGameShownCount = Math.Clamp(campaign.BossCasesMetaGameShownCount, 0, HighestLevel);
        // Drops null contents and resource contents without a resource; content of another kind
        // stays.
        campaign.LastCompletedLevelLoot.RemoveAll(content => content is null or ResourceContent { Resource: null });
    }

    private static void RepairUnlockSequence(List<CharacterUnlockSequenceItemState> sequence)
    {
        KeepNamed(sequence, item => item.CharacterId);
        foreach (var item in sequence)
        {
            item.CampaignLevelRequired = Math.Clamp(item.CampaignLevelRequired, 0, HighestLevel);
            // The lower bound is 1 here and 0 for the two values beside it: an item that asks for
            // 0 or -5 parts will ask for 1.
            item.CharacterPartsRequired = Math.Clamp(item.CharacterPartsRequired, 1, HighestLevel);
            item.CharacterPartsLevelReward = Math.Clamp(item.CharacterPartsLevelReward, 0, HighestLevel);
        }
    }

    private void RepairOffers(GameState state)
    {
        var offers = state.OfferSet;
        KeepNamed(offers.Offers, offer => offer.Id);
        foreach (var offer in offers.Offers) RepairTimer(offer.Timer);
        // Entries with a blank key are dropped. Where only the value is null, the key stays and
        // gets a new, empty value.
        offers.AcceptLog = offers.AcceptLog.Where(entry => !string.IsNullOrWhiteSpace(entry.Key))
            .ToDictionary(entry => entry.Key, entry => entry.Value ?? new());
        RepairTimer(state.StarterPackOffer.ExpireDate);
    }

    private void RepairRewards(GameState state)
    {
        RepairTimer(state.DailyRewards.Timer);
        RepairTimer(state.PremiumSubscription.Timer);
        state.DailyRewards.ClaimedCount = Math.Max(0, state.DailyRewards.ClaimedCount);
        state.TutorialProgress.CompletedSequences.RemoveAll(string.IsNullOrWhiteSpace);
        // A drop goes as a whole when its chest has no name or when one of its items has no
        // content. A null drop already meets the first test, so the second can rely on having one.
        state.NotConsumedContent.ChestDropResults.RemoveAll(drop =>
            string.IsNullOrWhiteSpace(drop?.ChestId) || drop!.DropItems.Any(item => item?.ContentItem?.Content is null));
    }

    private void RepairTimer(TimerState timer)
    {
        // Clamps by ticks: a duration of -5 seconds becomes zero, and one of 20 years becomes 3650
        // days.
        timer.Duration = TimeSpan.FromTicks(Math.Clamp(timer.Duration.Ticks, 0, LongestTimer.Ticks));
        // Has to precede the check against the clock. A start close to the largest date goes back
        // to the smallest one, while a start that merely lies in the future is set to the present
        // below.
        if (timer.StartTime > DateTime.MaxValue - LongestTimer) timer.StartTime = DateTime.MinValue;

        // The clock was ahead when it started. Unless that is saved, the timer would begin anew at each start of the game.
        if (timer.StartTime > clock.UtcNow) timer.StartTime = clock.UtcNow;
    }

    /// <summary>
    /// Gives back the result of Resource.Create, so callers have to store it. An amount of -5
    /// becomes 0, and 2,000,000,000 becomes 1,000,000,000.
    /// </summary>
    private static T InRange<T>(T resource) where T : IResource =>
        (T)Resource.Create(resource, Math.Clamp(resource.Amount, 0, LargestAmount));

    /// <summary>Drops null entries, those without a name, and the later ones of one name.</summary>
    private static void KeepNamed<T>(List<T> entries, Func<T, string?> nameOf)
    {
        var seen = new HashSet<string>();
        // The order of the tests matters: null is ruled out before nameOf is called, and Add comes
        // last, so that only usable names are remembered. The names a, blank, a, b leave the first
        // a and b. Case counts, so "a" and "A" are two names.
        entries.RemoveAll(entry => entry is null || nameOf(entry) is not { } name || string.IsNullOrWhiteSpace(name) || !seen.Add(name));
    }
}
