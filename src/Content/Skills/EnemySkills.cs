using Arena.Game.Combat.Damage;
using Arena.Game.Skills;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Passive;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>How enemies strike from near. Their first blow is announced, so that a player can see it coming; what follows is not.</summary>
internal static class EnemySkills
{
    public static void GiveTo(UnitPreset preset)
    {
        // The second palette fights like the first.
        switch (preset.AssetName.Split(' ')[0])
        {
            case "Thug":
                preset.Skills.ActiveSkills = [new(Strike("swing", Heavy("big swing", 9)))];
                break;
            case "Hood":
                preset.Skills.ActiveSkills = [new(Strike("one two", Light("wide hook", 6), Light("cross", 5))), new(Evades.OfEnemy())];
                break;
            case "Punk":
                preset.Skills.ActiveSkills = [new(Strike("baton", Heavy("slow backhand", 9)))];
                break;
            case "Acrobat":
                preset.Skills.ActiveSkills = [new(Strike("wheel", Heavy("slow wheel", 8))), new(Evades.OfEnemy())];
                break;
            case "Brute":
                preset.Skills.ActiveSkills = [new(Smash("smash", cooldown: 2.5f, Finisher("huge hammer", 16)))];
                break;
            case "Furnace":
                preset.Stages = BossStages();
                break;
            default:
                // Marksmen only keep others off.
                preset.Skills.ActiveSkills = [new(Strike("kick", Heavy("shove off", 6)))];
                break;
        }
    }

    /// <summary>Made of iron: nothing throws him off. The less health he has, the more he does at a time.</summary>
    private static List<UnitStage> BossStages() =>
    [
        Stage(1, 0.66f, Smash("fist", 1.5f, Heavy("big swing", 12))),
        Stage(0.66f, 0.33f, Smash("fists", 1.5f, Heavy("big swing", 12), Finisher("backhand", 14))),
        Stage(0.33f, 0, Smash("rage", 1, Heavy("big swing", 12), Heavy("backhand", 12), Finisher("hammer", 20))),
    ];

    private static UnitStage Stage(float from, float to, ActiveSkillModel attack) => new()
    {
        HealthBorders = new(from, to),
        EnableStageAnimation = Play("heavy special idle"),
        SkillsOnStage = [new(attack)],
        PassiveSkills = [new AddAttributesModel { Key = "iron", Attributes = [DamageChains.Unshakable] }],
    };

    private static AttackSkillModel Strike(string key, params DamageObject[] blows) =>
        Combos.OfEnemy(key, Priorities.Blow, reach: 1, cooldown: 1, blows);

    /// <summary>Light blows don't stop it.</summary>
    private static AttackSkillModel Smash(string key, float cooldown, params DamageObject[] blows) =>
        Combos.OfEnemy(key, Priorities.HeavyBlow, reach: 1.4f, cooldown, blows);
}
