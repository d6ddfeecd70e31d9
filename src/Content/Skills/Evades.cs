using Arena.Game.Skills.Heroes.Evade;
using static Arena.Content.Combat.Hits;
using static Arena.Game.Skills.Heroes.Evade.EvadeSkillModel;

namespace Arena.Content.Skills;

internal static class Evades
{
    /// <summary>Behind the hero, on either side of straight back.</summary>
    private static readonly Vector2[] Backwards = [new(115, 180), new(-180, -115)];

    private static readonly AnimationsPack OnTheGround = new()
    {
        ForwardEvadeAnimation = Play(Move.EvadeForward),
        BackEvadeAnimation = Play(Move.EvadeBack),
        LeftEvadeAnimation = Play(Move.EvadeLeft),
        RightEvadeAnimation = Play(Move.EvadeRight),
    };

    private static readonly AnimationsPack InTheAir = new()
    {
        ForwardEvadeAnimation = Play(Move.EvadeAir),
        BackEvadeAnimation = Play(Move.EvadeAir),
        LeftEvadeAnimation = Play(Move.EvadeAir),
        RightEvadeAnimation = Play(Move.EvadeAir),
    };

    /// <summary>A dive where the stick points, or a handspring away from whom the hero faces.</summary>
    /// <param name="speed">In metres per second, for a third of a second.</param>
    public static EvadeSkillModel OfHero(float speed) => new()
    {
        Key = "evade",
        SkillFamily = Controls.Evade,
        Cooldown = 2.5f,
        BreakPriority = Priorities.Evade,
        SearchConfig = Searches.Anybody(3),
        MoveSpeed = speed,
        PassesThroughUnits = true,
        TurnsToStick = true,
        AngleEvasions =
            [.. Backwards.Select(angle => new EvadeDirectionConfig(angle, EvadeDirection.Back, Play(Move.EvadeBack), Play(Move.EvadeAir)))],
        GroundedAnimations = OnTheGround,
        AirAnimations = InTheAir,
    };

    /// <summary>Out of reach, and rarely straight back.</summary>
    public static EvadeSkillModel OfEnemy() => new()
    {
        Key = "evade",
        SkillFamily = Controls.Evade,
        EvadeType = EvasionType.Random,
        Cooldown = 4,
        BreakPriority = Priorities.Evade,
        UsageRange = new(0, 2.5f),
        SearchConfig = Searches.Somebody(4),
        MoveSpeed = 6,
        PassesThroughUnits = true,
        RandomDirections = [EvadeDirection.Back, EvadeDirection.Left, EvadeDirection.Left, EvadeDirection.Right, EvadeDirection.Right],
        GroundedAnimations = OnTheGround,
        AirAnimations = InTheAir,
    };
}
