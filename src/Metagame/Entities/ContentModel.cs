/*
 * Grants contents to a game by their type: resources go to the inventory, heroes and skills to the
 * character set, and the no-ads content sets a flag. Heroes and skills are obtained from their
 * factories first and then added to the player's state. CanApply tells beforehand whether the
 * configuration knows a hero or skill; ApplyContent does not call it, so checking is up to the
 * caller.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class ContentModel(
    IResourceModel resourceModel,
    ICharacterFactory characterFactory,
    ISkillFactory skillFactory,
    ICharacterConfiguration characterConfiguration,
    ISkillConfiguration skillConfiguration) : IContentModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);
    private readonly ICharacterFactory _characterFactory = AssertUtils.NotNull(characterFactory);
    private readonly ISkillFactory _skillFactory = AssertUtils.NotNull(skillFactory);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);

    public void ApplyContent(Game game, IEnumerable<IContent> contents)
    {
        AssertUtils.NotNull(game);
        // Order matters: a skill listed before the hero who owns it finds no owner, if he is not
        // held yet. When one content throws, those before it stay applied.
        foreach (var content in AssertUtils.NotNull(contents)) ApplyContent(game, content);
    }

    public void ApplyContent(Game game, IContent content)
    {
        AssertUtils.NotNull(game);
        AssertUtils.NotNull(content);
        // A thin wrapper over the game's own state, so making it anew for each content loses
        // nothing, and its changes land in the game.
        var characters = new CharacterSet(game.State.CharacterSet, _characterConfiguration, _skillConfiguration);
        switch (content)
        {
            case ResourceContent { Resource: var resource }:
                _resourceModel.AddResource(game.Inventory, resource);
                break;
            case SkillContent { SkillId: var id, Level: var level }:
                ApplySkill(characters, id, level, (owner, skill) => owner.AddSkill(skill));
                break;
            case TemporarySkillContent { SkillId: var id, Level: var level }:
                ApplySkill(characters, id, level, (owner, skill) => owner.AddTemporarySkill(skill));
                break;
            case CharacterContent { CharacterId: var id, Level: var level }:
                // Create only sees to the factory's hero; AddCharacter is what puts him in the
                // player's set or lifts the level of the one held.
                characters.AddCharacter(_characterFactory.Create(id, level));
                break;
            case TemporaryCharacterContent { CharacterId: var id, Level: var level }:
                characters.AddTemporaryCharacter(_characterFactory.Create(id, level));
                break;
            case NoAdsContent:
                game.State.IsNoAdsPurchased = true;
                break;
            default:
                // A new content type needs its own case above, and one in CanApply if it depends
                // on the configuration, since the default there is true.
                throw new NotImplementedException($"The content type {content.GetType().Name} is not supported");
        }
    }

    /// <summary>
    /// A skill passes even when the player lacks its hero, in which case applying it adds it to
    /// nobody.
    /// </summary>
    public bool CanApply(IContent content) => content switch
    {
        CharacterContent hero => _characterConfiguration.IsExists(hero.CharacterId),
        TemporaryCharacterContent hero => _characterConfiguration.IsExists(hero.CharacterId),
        SkillContent skill => _skillConfiguration.IsExists(skill.SkillId),
        TemporarySkillContent skill => _skillConfiguration.IsExists(skill.SkillId),
        _ => true,
    };

    private void ApplySkill(CharacterSet characters, SkillId skillId, int level, Action<Character, Skill> add)
    {
        // The configuration names the hero a skill belongs to, and he is looked up among permanent
        // and trial heroes. The Character found wraps the stored state, so whatever the delegate
        // adds stays after the wrapper is gone.
        var owner = characters.FindCharacter(_skillConfiguration.GetCharacter(skillId));
        // Made also for nobody: it counts as obtained for the rest of the run.
        var skill = _skillFactory.Create(skillId, level);
        if (owner is not null) add(owner, skill);
    }
}
