using Arena.Game.Skills.Usage;

namespace Arena.Game.Skills;

/// <summary>A hero also has what the player has obtained for him.</summary>
public sealed class PlayerActiveSkillsManagerFactory(IConfigProviderService configProvider, ISkillService skillService)
    : AbstractActiveSkillsManagerFactory
{
    private readonly UnitsSkillsDictionary _dictionary = configProvider.Get<UnitsSkillsDictionary>();

    public override IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var manager = base.Create(unit, preset, container);
        if (_dictionary.GetDecoder(preset).Decoder is not { } decoder) return manager;
        foreach (var skill in skillService.GetObtainedSkills((CharacterId)preset.Id))
            foreach (var model in decoder.GetActiveSkills(skill.Id, skill.Level.Value))
                manager.Add(model);
        return manager;
    }
}
