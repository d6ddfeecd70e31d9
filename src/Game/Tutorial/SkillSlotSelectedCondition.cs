using Arena.Game.Progress.Roster;

namespace Arena.Game.Tutorial;

public sealed record SkillSlotSelectedCondition(CharacterId Character, SkillId SkillName) : ITutorialCondition
{
    public bool Check(Container container)
    {
        var tree = container.Resolve<IWindowModelsFactory>().Build<SkillsScreenViewModel>(asSingle: true).SkillTreeViewModel;
        return tree.Skills.SelectMany(tier => tier).FirstOrDefault(skill => skill.IsSelected.Value) is { } selected
            && container.Resolve<IViewCharactersProvider>().SelectedCharacter?.Id == Character
            && selected.SkillId.Value == SkillName.ToString();
    }
}
