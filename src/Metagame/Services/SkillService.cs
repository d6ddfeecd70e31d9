/*
 * Lets heroes gain skills, for good or on trial, and answers which ones they have and can get. The
 * character provider finds the hero, the skill tree model decides what the tree allows, and the
 * price model checks and takes the price. Obtain runs these steps in one Change and fires its
 * signal afterwards. Trials take another path: they are granted as content, without a price, and
 * RemoveAllTemporary ends them.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class SkillService(
    IGameStateStorage gameStateStorage,
    ICharacterProvider characterProvider,
    ISkillTreeModel skillTreeModel,
    IPriceModel priceModel,
    IContentModel contentModel,
    ISkillSignalObserver skillSignalObserver,
    ISkillFactory skillFactory) : ISkillService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICharacterProvider _characterProvider = AssertUtils.NotNull(characterProvider);
    private readonly ISkillTreeModel _skillTreeModel = AssertUtils.NotNull(skillTreeModel);
    private readonly IPriceModel _priceModel = AssertUtils.NotNull(priceModel);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);
    private readonly ISkillSignalObserver _skillSignalObserver = AssertUtils.NotNull(skillSignalObserver);
    private readonly ISkillFactory _skillFactory = AssertUtils.NotNull(skillFactory);

    public bool IsObtained(CharacterId characterId, SkillId skillId) => GetSkill(characterId, skillId).IsObtained;

    /// <summary>
    /// The tree is asked first, so the price only matters for a skill that can be taken now.
    /// </summary>
    public bool CanObtain(CharacterId characterId, SkillId skillId) =>
        HasObtainedParentSkills(characterId, skillId) && CanPay(GetSkill(characterId, skillId));

    /// <summary>
    /// Price plays no part in this answer; CanObtain adds that.
    /// </summary>
    public bool HasObtainedParentSkills(CharacterId characterId, SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        return _skillTreeModel.CanObtainSkill(_characterProvider.Get(characterId), skillId);
    }

    public void Obtain(CharacterId characterId, SkillId skillId)
    {
        AssertUtils.NotEmpty(characterId);
        AssertUtils.NotEmpty(skillId);
        var skill = _gameStateStorage.Change(game =>
        {
            var character = _characterProvider.Get(characterId);
            var skill = _skillTreeModel.GetSkill(character, skillId);
            // Read before ObtainSkill, since the price may depend on the level. If level 1 costs
            // 100 and level 2 costs 150, reading it afterwards could charge 150 for level 1. The
            // check and the payment use this one value.
            var price = skill.LevelUpPrice;
            // Refuses before the hero or the inventory is touched.
            _priceModel.RequirePayable(game.Inventory, price);
            _skillTreeModel.ObtainSkill(character, skillId);
            _priceModel.PayPrice(game.Inventory, price);
            return skill;
        });
        // Fired only once Change has returned, so an exception inside it means no signal. The
        // level is read here, after ObtainSkill has run.
        _skillSignalObserver.Fire(new SkillObtainedSignal(skill.Id, skill.Level.Value));
    }

    public void ObtainTemporary(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        // No hero is named and no price is taken: placing the skill is up to the content model.
        _gameStateStorage.Change(game =>
            _contentModel.ApplyContent(game, new TemporarySkillContent(skillId, level: 1)));
    }

    /// <summary>
    /// Goes through all obtained heroes, because ObtainTemporary names no hero to go back to.
    /// </summary>
    public void RemoveAllTemporary() => _gameStateStorage.Change(_ =>
    {
        foreach (var character in _characterProvider.GetObtained())
            foreach (var skill in character.TemporarySkills)
            {
                character.RemoveTemporarySkill(skill.Id);
                // The factory is told as well as the hero, so that both let go of the skill under
                // the same id.
                _skillFactory.Remove(skill.Id);
            }
    });

    public IReadOnlyList<Skill> GetObtainedSkills(CharacterId characterId) => _characterProvider.Get(characterId).Skills;

    public IReadOnlyList<Skill> GetUnlockedSkills(CharacterId characterId) =>
        _skillTreeModel.GetUnlockedSkills(_characterProvider.Get(characterId));

    public IReadOnlyList<SkillSlot> GetRootSkills(CharacterId characterId) =>
        _skillTreeModel.GetRootSkills(_characterProvider.Get(characterId));

    public IReadOnlyList<SkillSlot> GetChildSkills(CharacterId characterId, SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        return _skillTreeModel.GetChildSkills(_characterProvider.Get(characterId), skillId);
    }

    /// <summary>
    /// The tree part is answered for the whole tree at once, which leaves only the price to filter
    /// by. Each skill is held against the full inventory on its own: with 100 cash and two skills
    /// at 80, both are listed, though only one can be bought.
    /// </summary>
    public IReadOnlyList<Skill> GetAvailableSkills(CharacterId characterId) =>
        [.. _skillTreeModel.GetObtainableSkills(_characterProvider.Get(characterId)).Where(CanPay)];

    /// <summary>
    /// Must also find a skill that the hero does not have yet, since IsObtained and CanObtain ask
    /// about those.
    /// </summary>
    private Skill GetSkill(CharacterId characterId, SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        return _skillTreeModel.GetSkill(_characterProvider.Get(characterId), skillId);
    }

    private bool CanPay(Skill skill) =>
        _priceModel.CanPayPrice(_gameStateStorage.GetInventory(), skill.LevelUpPrice);
}
