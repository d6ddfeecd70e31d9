using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Skills.Passive;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Stats;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>What the skills that work with a line have in common.</summary>
internal static class WebSkills
{
    public static WebSkillLauncherModel Launcher(string key, SearchUnitConfig search, EffectRecipe? fastening = null) => new()
    {
        Key = key,
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = search,
        WebShootTrigger = Play(Move.WebLine),
        WaitForContinueDuration = 0.05f,
        WebImpactDamage = Splat(0, new(), fastening: fastening),
    };

    /// <summary>A throw or a yank with a launcher of its own, on a hold of the gadget's button.</summary>
    /// <param name="skill">The throw or the yank.</param>
    /// <param name="fastening">What the line leaves on its victim, in place of a splat of web.</param>
    /// <param name="search">For whom the line is thrown, if only some of the skill's victims will do.</param>
    public static IReadOnlyList<Ability> OnHold(WebSkillModel skill, EffectRecipe? fastening = null, SearchUnitConfig? search = null)
    {
        var launcher = Launcher(skill.Key, search ?? skill.SearchConfig!, fastening);
        launcher.WebThrowSkillModels = skill is WebThrowSkillModel throwing ? [throwing] : [];
        launcher.WebYankSkillModels = skill is WebYankSkillModel yank ? [yank] : [];
        return [Ability.Hold(Controls.Gadget, launcher), Ability.Launched(Controls.Gadget, skill)];
    }

    /// <summary>A web that arrives.</summary>
    public static DamageObject Splat(float damage, ReactionsDataPack outcome, int focus = 0, EffectRecipe? fastening = null) => new()
    {
        Data = { Damage = damage, Focus = focus },
        Effects = new() { Effect = new((fastening ?? WebEffects.Splat).Name), Sound = Sfx.WebImpact, TargetBone = Bone.Chest },
        Reactions = outcome,
    };

    /// <param name="key">Tells it from the hero's other yanks.</param>
    /// <param name="begin">The wind-up.</param>
    /// <param name="pull">The enemy is on his way for as long as this move.</param>
    /// <param name="outcome">What he goes through on the way, and afterwards.</param>
    /// <param name="fastening">As for <see cref="OnHold"/>.</param>
    public static WebYankSkillModel Yank(
        string key, string begin, string pull, ReactionsDataPack outcome, EffectRecipe? fastening = null) => new()
        {
            Key = key,
            BreakPriority = Priorities.HeavyBlow,
            YankBeginTrigger = Play(begin),
            YankTrigger = Play(pull),
            YankStun = Splat(5, outcome, UsualFocus, fastening),
        };

    /// <param name="key">Tells it from the hero's other throws.</param>
    /// <param name="damage">To the one who is thrown. Those on whom he lands take half of it.</param>
    /// <param name="splashSize">Edge of the cube in which they stand.</param>
    public static WebThrowSkillModel Throw(string key, float damage, float splashSize)
    {
        var splash = Finisher(Move.WebThrow, damage / 2);
        splash.Collider = new(splashSize, Height: 0.5f);
        return new()
        {
            Key = key,
            BreakPriority = Priorities.HeavyBlow,
            ValidTargetDistance = new(1.5f, 10),
            PullTrigger = Play(Move.WebThrowPull),
            RotateTrigger = Play(Move.WebThrowSpin),
            RotateToThrowTrigger = Play(Move.WebThrowTurn),
            ThrowTrigger = Play(Move.WebThrow),
            MinRotation = 420,
            RotateToThrowAngle = 120,
            RotateDistance = 2.3f,
            CorrectDistanceDuration = 0.4f,
            ThrowDistance = 6,
            MinimalThrowDistance = 4,
            RotateHeight = 0.35f,
            RotateWeaponHeight = 0.4f,
            // Over the hero's shoulder and down to the floor.
            ThrowHeightCurve = Curve.Smooth((0, 0), (0.55f, 3), (0.8f, 1.6f), (1, -1)),
            FallDamage = Special(Move.WebThrow, damage, new()).Sounding(Sfx.HitGround),
            FallSplashDamage = splash,
            KnockOffLayerMask = ArenaLayers.CreateTable().Mask(ArenaLayers.Enemy),
            KnockOffDamage = Finisher(Move.WebThrow, 3),
            EnemyStunnTrigger = Play(Move.WebCaught),
            EnemyPullTrigger = Play(Move.WebDisarmed),
            EnemyRotateLoopTrigger = Play(Move.WebWhirled),
            EnemyRotateToThrowTrigger = Play(Move.WebWhirled),
            EnemyFallTrigger = Play(Move.WebThrown),
        };
    }

    /// <summary>Whoever stands within the circle of a throw is knocked down.</summary>
    public static PassiveAbility Sweeping(SkillId id) => Ability.Passive(new SetStatsModel
    {
        Key = id!, Stats = [new(StatsUtility.KNOCK_OFF_THROW_SKILL, StatOperation.Plus, 1)],
    });
}
