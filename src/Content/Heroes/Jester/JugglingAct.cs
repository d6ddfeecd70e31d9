using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class JugglingAct
{
    public static readonly SkillId Id = new("JesterJugglingAct");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 280,
        OpenedBy = [UpYouGo.Skill],
        Buttons = [Tap(Controls.Power, 5)],
        Name = new("Juggling Act", "Жонглёр"),
        About = new("Jump after an enemy in the air and keep him up there.", "Прыгни за взлетевшим врагом и не давай ему упасть."),
        Icon = new Icon().Shade(Ring(0, 10, 22, 4, 190, 160)).Flat(Circle(-20, 4, 9), 0xF2596D).Accent(Circle(0, -18, 9))
            .Flat(Circle(20, 4, 9), 0x17A3AE).Main(Outline(3, -28, 18, -10, 18, -12, 27, -26, 27))
            .Main(Outline(3, 28, 18, 10, 18, 12, 27, 26, 27)),
        Abilities = () => [Ability.Press(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0, 1.5f)], Needs = [UpYouGo.Skill], Seconds = 4.2f },
    };

    private static AirLauncherAttackSkillModel Model()
    {
        List<DamageObject> attacks =
        [
            Aloft(Move.AirPunch, 12), Aloft(Move.AirKick, 14), Aloft(Move.AirSpinKick, 16),
            Heavy(Move.AirSlam, 32).Sounding(Sfx.HitCritical),
        ];
        return new()
        {
            Key = "juggling act",
            Cooldown = 7,
            BreakPriority = Priorities.Leap,
            SearchConfig = Searches.Launched(4),
            JumpPrepareAnimation = Play(Move.AirPrepare),
            JumpAnimation = Play(Move.AirJump),
            JumpCurve = Curve.Linear((0, 0), (0.3f, 0.6f), (0.6f, 0.92f), (0.85f, 1), (1, 1)),
            DistanceBetweenUnits = 1.15f,
            AttackAnimations = [.. attacks.Select(attack => attack.AttackTrigger)],
            LandAnimations = [Play(Move.AirDescent)],
            AttackCombo = new() { Attacks = attacks },
            AvailableForContinueAttackIndexes = [0, 1, 2, 3],
            HitsForExit = [new(attacks.Count - 1, Play(Move.HitDown).ParameterValue, KnockDownIndex: 0)],
        };
    }

    private static DamageObject Aloft(string move, float damage)
    {
        var hit = Light(move, damage);
        hit.Effects = hit.Effects with { HitAnimationIndex = Play(Move.HitAloft).ParameterValue };
        return hit.Staggering();
    }
}
