using Arena.Game.Skills.Heroes.Air;
using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>What the leaps, charges and slams of different heroes have in common.</summary>
internal static class MeleeSkills
{
    private const float LeapReach = 10;

    /// <summary>Nothing should interrupt it: an interrupted leap puts the hero at its end in one frame.</summary>
    public static JumpAndHitSkillModel Leap(string key, float cooldown, string crouch, string flight, float height, DamageObject strike) =>
        new()
        {
            Key = key,
            Cooldown = cooldown,
            BreakPriority = Priorities.Leap,
            UsageRange = new(0, LeapReach),
            SearchConfig = Searches.Reachable(LeapReach),
            Jump = new()
            {
                JumpPrepareTrigger = Play(crouch),
                JumpTrigger = Play(flight),
                JumpDamageTrigger = strike.AttackTrigger,
                JumpHeight = height,
                JumpCurve = Curve.Linear([.. Enumerable.Range(0, 11).Select(i => (i / 10f, i * (10 - i) / 25f))]),
                JumpMaxHeightFunction = Curve.Linear((0, 0.45f), (6, 1)),
                StrikeDamage = strike,
            },
        };

    /// <summary>Whoever is hit is thrown down, which takes him out of the way.</summary>
    public static RageRunSkillModel Charge(string key, float cooldown, string start, string run, string stop, float damage, float width)
    {
        var hit = Finisher(run, damage);
        hit.Collider = new(width, Height: 1, ForwardOffset: 0.35f);
        return new()
        {
            Key = key,
            Cooldown = cooldown,
            BreakPriority = Priorities.HeavyBlow,
            SearchConfig = Searches.Reachable(11),
            BeginAnimation = Play(start),
            RunAnimation = Play(run),
            TurnAnimation = Play(stop),
            LongAttack = hit,
            RunAfterHitDuration = 0.15f,
            MaxRunDuration = 1.8f,
        };
    }

    public static SplashSkillModel Slam(string key, float cooldown, float radius, EffectRecipe effect, DamageObject hit)
    {
        // A splash sends its damage as authored; without a priority it would not interrupt an enemy's attack.
        hit.AllAround(radius).TemporaryData.Priority = Priorities.HeavyBlow;
        var isFeltOnFloor = hit.HasAttributes(DamageChains.ReachesFloor);
        return new()
        {
            Key = key,
            Cooldown = cooldown,
            BreakPriority = Priorities.HeavyBlow,
            SearchConfig = (isFeltOnFloor ? VictimSearches.OnTheGround(radius) : Searches.StandingTarget(radius)).ExceptThrown(),
            IsInvulnerable = true,
            SplashAttack = hit,
            SplashEffectUnderFeet = effect.Name,
        };
    }

    /// <summary>The first hit is for the target alone, as near as for a combo; the second for everybody in front.</summary>
    public static PowerStrikeSkillModel PowerStrike(string key, float cooldown, DamageObject first, DamageObject second)
    {
        second.Collider = new(Size: 2.6f, Height: 1, ForwardOffset: 1.3f);
        var model = new PowerStrikeSkillModel
        {
            Key = key,
            Cooldown = cooldown,
            BreakPriority = Priorities.HeavyBlow,
            SearchConfig = Searches.Reachable(Combos.HeroReach),
            DisableOutOfRangeAttack = true,
            StepUpSpeed = Combos.StepUpSpeed,
        };
        new ComboModel { AssetName = key, OptimalUsageDistance = new(0, Combos.HeroReach), Attacks = [first, second] }.InitModel(model);
        return model;
    }

    public static MagicJumpSkillModel SkyJump(
        string key, float cooldown, string flight, float radius, EffectRecipe effect, DamageObject landing) => new()
        {
            Key = key,
            Cooldown = cooldown,
            BreakPriority = Priorities.Leap,
            SearchConfig = Searches.Reachable(12),
            MaxHeight = 2.9f,
            JumpBeginAnimation = Play(Move.SkyCrouch),
            FlyAnimation = Play(flight),
            JumpAnimationFactor = SkyJumpMoves.Rise,
            InAirAnimationFactor = SkyJumpMoves.Hang,
            LandAnimationFactor = SkyJumpMoves.Drop,
            ShowAimDelay = SkyJumpMoves.Rise + 0.03f,
            LandAnimation = landing.AttackTrigger,
            LandAttack = landing.AllAround(radius),
            AimScale = new(radius * 0.7f),
            AimColor = Color.FromHex(0xFFC22E),
            LandEffect = effect.Name,
        };

    /// <summary>Up into the air for a second: long enough to follow it with another skill.</summary>
    public static DamageObject Launching(string move, float damage) =>
        Special(move, damage, Outcomes.Launch(1.5f, Move.LaunchedHigh)).Sounding(Sfx.HitKick);

    /// <summary>A hit's box is a square. One of the circle's area errs least in every direction.</summary>
    private static DamageObject AllAround(this DamageObject hit, float radius)
    {
        if (hit.HasAttributes(DamageAttributesUtility.KnockDown)) hit.Marked(DamageChains.ReachesFloor);
        hit.Collider = new(radius * MathF.Sqrt(MathF.PI), Height: 0.5f);
        hit.Effects = hit.Effects with { ShakeCamera = 0.5f };
        return hit;
    }
}
