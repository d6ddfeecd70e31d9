namespace Arena.Game.Skills.Heroes.Evade;

public enum EvadeDirection
{
    Forward = 1,
    Back = 2,
    Left = 3,
    Right = 4,
}

public sealed class EvadeSkillModel : ActiveSkillModel
{
    public enum EvasionType
    {
        /// <summary>Where the stick points.</summary>
        InputDirectionBased,

        Random,
    }

    public EvasionType EvadeType { get; set; }

    /// <summary>In metres per second, between "startMove" and "stopMove" of the clip. 0 leaves the way to the clip.</summary>
    public float MoveSpeed { get; set; }

    /// <summary>The hit on an enemy under whom the unit slides. With null it never slides.</summary>
    public DamageObject? ForwardEvadeTargetReaction { get; set; }

    public AnimatorTriggerInfo ForwardEvadeTargetAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The first band that holds the angle of the stick decides. What no band holds goes forwards.</summary>
    public List<EvadeDirectionConfig> AngleEvasions { get; set; } = [];

    /// <summary>From 0 to 1: how often an enemy in the way is slid under.</summary>
    public float ForwardEvadeChance { get; set; } = 1;

    /// <summary>A direction that is listed twice is drawn twice as often.</summary>
    public List<EvadeDirection> RandomDirections { get; set; } = [];

    /// <summary>Every evade passes through other units, not only a slide: it leads out of a crowd.</summary>
    public bool PassesThroughUnits { get; set; }

    /// <summary>The clips go four ways and the stick any way: the body turns by the difference.</summary>
    public bool TurnsToStick { get; set; }

    public AnimationsPack GroundedAnimations { get; set; } = new();
    public AnimationsPack AirAnimations { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => unit.Team == UnitType.Enemy
        ? container.Create<EnemyEvadeSkill>(unit, this)
        : container.Create<PlayerEvadeSkill>(unit, this);

    /// <param name="Angle">In degrees off where the unit looks; negative towards the west of the world.</param>
    /// <param name="Direction">Which way that is.</param>
    /// <param name="GroundAnimation">Played on the ground.</param>
    /// <param name="AirAnimation">Played in the air.</param>
    public sealed record EvadeDirectionConfig(
        Vector2 Angle, EvadeDirection Direction, AnimatorTriggerInfo GroundAnimation, AnimatorTriggerInfo AirAnimation);

    public sealed record AnimationsPack
    {
        public AnimatorTriggerInfo BackEvadeAnimation { get; init; } = AnimatorTriggerInfo.None;
        public AnimatorTriggerInfo ForwardEvadeAnimation { get; init; } = AnimatorTriggerInfo.None;
        public AnimatorTriggerInfo LeftEvadeAnimation { get; init; } = AnimatorTriggerInfo.None;
        public AnimatorTriggerInfo RightEvadeAnimation { get; init; } = AnimatorTriggerInfo.None;

        public AnimatorTriggerInfo Get(EvadeDirection direction) => direction switch
        {
            EvadeDirection.Back => BackEvadeAnimation,
            EvadeDirection.Left => LeftEvadeAnimation,
            EvadeDirection.Right => RightEvadeAnimation,
            _ => ForwardEvadeAnimation,
        };
    }
}
