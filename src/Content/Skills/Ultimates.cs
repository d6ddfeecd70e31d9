using Arena.Game.Skills.Heroes.Ultimate;

namespace Arena.Content.Skills;

/// <summary>What all ultimates share. They strike a crowd, so their hit boxes are wide; and they gather no attack power.</summary>
internal static class Ultimates
{
    private const float Reach = 3;

    /// <summary>A crowd round the hero, most of it ahead.</summary>
    public static SkillDemo Demo =>
        new() { Enemies = [new(0, 1.7f), new(-1.3f, 2.1f), new(1.4f, 1.6f)], Enemy = Thug.Second, Seconds = 4.2f, Room = 1.3f };

    public static IReadOnlyList<Ability> Of(SkillId id, params DamageObject[] attacks)
    {
        foreach (var attack in attacks) attack.Marked(DamageChains.PaidFor).Data.Focus = 0;
        foreach (var attack in attacks[..^1]) attack.Staggering();
        var model = new UltimateSkillModel
        {
            Key = id!,
            BreakPriority = Priorities.Evade,
            SearchConfig = Searches.StandingTarget(Reach),
            Combo = new() { AssetName = id!, Attacks = [.. attacks] },
        };

        // It has been paid for already, so nothing may throw it away.
        return [Ability.Tap(SkillFamilies.Ultimate, model) with { InterruptedBy = [] }];
    }

    /// <summary>Makes everybody near flinch, so that only those strike into the show whom nothing shakes.</summary>
    public static DamageObject Opener(string move) => Hits.Light(move, 4).Around(Reach);

    /// <param name="hit">Is changed.</param>
    /// <param name="reach">In metres, to all sides.</param>
    /// <param name="ahead">How far before the hero the middle lies.</param>
    public static DamageObject Around(this DamageObject hit, float reach, float ahead = 0)
    {
        hit.Collider = new(Size: reach * 2, Height: 1, ForwardOffset: ahead);
        return hit;
    }

    /// <summary>The last hit: the camera shakes hard.</summary>
    public static DamageObject Finale(string move, float damage)
    {
        var hit = Hits.Finisher(move, damage).Sounding(Sfx.HitCritical);
        hit.Effects = hit.Effects with { ShakeCamera = 1.3f };
        return hit;
    }
}
