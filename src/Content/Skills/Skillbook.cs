using Arena.Content.Skills.Heroes;
using Arena.Content.Units;
using Arena.Game.Skills.Usage;

namespace Arena.Content.Skills;

/// <summary>Gives all units what they fight with.</summary>
public static class Skillbook
{
    public static UnitsSkillsDictionary Create(UnitPresets presets)
    {
        foreach (var enemy in presets.Enemies) EnemySkills.GiveTo(enemy);
        return new() { SkinDecoders = [.. presets.Heroes.Select(hero => SkillsOf(hero).GiveTo(hero))] };
    }

    private static HeroSkills SkillsOf(UnitPreset hero) => (string?)hero.Id switch
    {
        nameof(Progress.Heroes.Lynx) => LynxFights.Create(),
        nameof(Progress.Heroes.Jester) => JesterFights.Create(),
        nameof(Progress.Heroes.Vanguard) => VanguardFights.Create(),
        nameof(Progress.Heroes.Titan) => TitanFights.Create(),
        nameof(Progress.Heroes.Comet) => CometFights.Create(),
        _ => throw new ArgumentException($"Nobody has written down how {hero} fights."),
    };
}
