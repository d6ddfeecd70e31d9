using Arena.Game.Skills.Usage;

namespace Arena.Game.Skills.Passive;

/// <summary>A hero also has what the player has obtained for him.</summary>
public sealed class PlayerPassiveSkillsManagerFactory(IConfigProviderService configProvider, ISkillService skillService)
    : AbstractPassiveSkillsManagerFactory
{
    private readonly UnitsSkillsDictionary _dictionary = configProvider.Get<UnitsSkillsDictionary>();

    public override IPassiveSkillsManager Create(IUnit unit, UnitPreset preset)
    {
        var manager = base.Create(unit, preset);
        if (_dictionary.GetDecoder(preset).Decoder is not { } decoder) return manager;
        foreach (var skill in skillService.GetObtainedSkills((CharacterId)preset.Id))
            foreach (var model in decoder.GetPassiveSkills(skill.Id, skill.Level.Value))
                manager.Add(model);
        return manager;
    }
}
