using Arena.Game.Progress.Roster;

namespace Arena.Game.Tutorial;

/// <summary>Conditions are authored data: they take their services from the container at each check.</summary>
public interface ITutorialCondition
{
    bool Check(Container container);
}

public sealed record CanLevelUpCharacter(CharacterId Character) : ITutorialCondition
{
    public bool Check(Container container) =>
        container.Resolve<ICharacterConfiguration>().IsExists(Character) && container.Resolve<ICharacterService>().CanLevelUp(Character);
}

/// <summary>False while the configuration hides the skill or its hero.</summary>
public abstract record TutorialSkillCondition(CharacterId Character, SkillId SkillId) : ITutorialCondition
{
    public bool Check(Container container) =>
        container.Resolve<ICharacterConfiguration>().IsExists(Character) && container.Resolve<ISkillConfiguration>().IsExists(SkillId)
        && Check(container.Resolve<ISkillService>());

    protected abstract bool Check(ISkillService skills);
}

public sealed record CanLevelUpSkillCondition(CharacterId Character, SkillId SkillId) : TutorialSkillCondition(Character, SkillId)
{
    protected override bool Check(ISkillService skills) => skills.CanObtain(Character, SkillId);
}

public sealed record HasSkillCondition(CharacterId Character, SkillId SkillId) : TutorialSkillCondition(Character, SkillId)
{
    protected override bool Check(ISkillService skills) => skills.IsObtained(Character, SkillId);
}

public sealed record CharacterLevelCondition(CharacterId Character, int Level) : ITutorialCondition
{
    public bool Check(Container container) => container.Resolve<ICharactersProvider>().GetInfo(Character)?.CurrentLevel.Value == Level;
}

public sealed record CharacterSelectedCondition(CharacterId Character) : ITutorialCondition
{
    public bool Check(Container container) => container.Resolve<IViewCharactersProvider>().SelectedCharacter?.Id == Character;
}

/// <param name="SlotIndex">Among the obtained characters; -1 for one who is not obtained.</param>
public sealed record CharacterSlotIndexSelectedCondition(int SlotIndex) : ITutorialCondition
{
    public bool Check(Container container)
    {
        var characters = container.Resolve<IViewCharactersProvider>();
        var selected = characters.SelectedCharacter?.Id;
        return characters.ObtainedCharacters.ToList().FindIndex(character => character.Id == selected) == SlotIndex;
    }
}

public sealed record CharactersObtainedCountCondition(int Count) : ITutorialCondition
{
    public bool Check(Container container) => container.Resolve<IViewCharactersProvider>().ObtainedCharacters.Count == Count;
}

/// <summary>False either way while the object's window has never been built.</summary>
public sealed record SceneObjectActiveCondition(TutorialTargetObjectTag TargetObjectTag, bool IsActive = true) : ITutorialCondition
{
    public bool Check(Container container) =>
        container.Resolve<TutorialController>().GetObjectByTag(TargetObjectTag.ToString())?.IsActive == IsActive;
}
