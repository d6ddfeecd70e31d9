using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Heroes.Finishers;
using Arena.Game.Skills.Search;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>Scripted kills on a hold of the ultimate's button. They cost attack power and give none back.</summary>
internal static class Finishers
{
    /// <summary>Longer than any pause between two blows of a finisher.</summary>
    private const float HelplessTime = 1.3f;

    /// <summary>Nothing breaks a finisher off: it has been paid for.</summary>
    /// <param name="launcher">Takes the price, but leaves it to the finisher's search to ask for it.</param>
    /// <param name="finisher">Gets the search that all finishers share.</param>
    public static IReadOnlyList<Ability> Abilities(FatalitySkillModel launcher, ActiveSkillModel finisher)
    {
        launcher.BreakPriority = finisher.BreakPriority = Priorities.Finisher;
        finisher.SearchConfig = Search();
        return
        [
            Ability.Hold(SkillFamilies.Ultimate, launcher) with { InterruptedBy = [] },
            Ability.Launched(SkillFamilies.Ultimate, finisher) with { InterruptedBy = [] },
        ];
    }

    /// <summary>For a hero's only finisher, a beating from close up.</summary>
    /// <param name="combo">Its name is the skill's key.</param>
    /// <param name="gap">Between the bodies.</param>
    public static IReadOnlyList<Ability> Beating(ComboModel combo, float gap)
    {
        var finisher = new ContiniousAttacksSkillModel
        {
            Key = combo.AssetName,
            Combo = combo,
            // Nearly always a dash: its hit stops the victim, who would walk away after a slide.
            DashMinimalDistance = 0.1f,
            Dash = new()
            {
                JumpAnimation = Play(Move.FinisherDash),
                JumpCurve = Curve.Linear((0, 0), (0.85f, 1), (1, 1)),
                JumpToTargetOffset = gap,
                PlayDamageAnimation = false,
                Damage = Light(Move.FinisherDash, 2).Holding(Move.PummelledLeft),
            },
            SlideOffset = gap + UnitTemplates.Radius,
            SlideDuration = 0.1f,
        };
        return Abilities(new FatalitySkillModel { Key = "finisher", FatalityList = [finisher] }, finisher);
    }

    private static SearchUnitConfig Search()
    {
        var search = VictimSearches.OnTheGround(8);
        // Rounded up, since the search cuts the decimals off.
        search.RequiredEnergy = (CombatTuning.PlayerPower().AttackPowerForUltimate + 0.5f) / 100;
        return search;
    }

    /// <summary>
    /// The victim stays on his spot in this move, also without any health left: the last blow is still to come. Who lies there is pulled up
    /// for it.
    /// </summary>
    public static DamageObject Holding(this DamageObject hit, string victimsMove)
    {
        hit.Marked(DamageChains.ReachesFloor, DamageChains.PaidFor);
        hit.Data.Focus = 0;
        hit.Reactions = new(new StunnReactionData(HelplessTime, Play(victimsMove)), new CheckDeathReactionData());
        return hit;
    }

    /// <summary>The last hit of a finisher. Nothing else slows time and shakes the camera as much.</summary>
    public static DamageObject Last(this DamageObject hit)
    {
        hit.Marked(DamageChains.PaidFor).Data.Focus = 0;
        hit.Effects = hit.Effects with
        {
            Effect = new(HitEffects.Critical.Name),
            Sound = Sfx.HitCritical,
            ShakeCamera = 2,
            Zoom = Blows.Zoom(-1, seconds: 0.8f),
            SlowMotion = true,
            SlowMotionConfig = new() { Duration = 0.55f, ScaleCurve = Curve.Linear((0, 0.1f), (0.6f, 0.25f), (1, 1)) },
        };
        return hit;
    }
}
