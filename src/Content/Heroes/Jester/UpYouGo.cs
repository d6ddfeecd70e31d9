using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class UpYouGo
{
    public static readonly SkillId Id = new("JesterUpYouGo");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 200,
        OpenedBy = [],
        Buttons = [Tap(Controls.Power)],
        Name = new("Up You Go", "Оп-ля!"),
        About = new("Send an enemy into the air. Lovely view.", "Подбрось врага в воздух. Пусть полюбуется видом."),
        Icon = new Icon().Shade(Ring(0, 24, 20, 6, 200, 140)).Main(Outline(1.5f, 0, -29, 17, -9, 7, -9, 7, 14, -7, 14, -7, -9, -17, -9)),
        Abilities = () => [Ability.Press(Controls.Power, Model()) with { FollowedBy = [Controls.Power] }],
        Demo = new() { Enemies = [new(0, 4)], Seconds = 2.6f, StillAt = 0.67f },
    };

    /// <summary>It has no cooldown, which would block the juggle on the same button.</summary>
    private static AirLauncherSkillModel Model() => new()
    {
        Key = "up you go",
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = Searches.Reachable(6).ExceptThrown(),
        MinDashDistance = 2.1f,
        DashConfig = new()
        {
            JumpAnimation = Play(Move.TumbleIn), JumpToTargetOffset = 0.4f, DamageAnimation = Play(Move.CancanKick), Damage = Kick(),
        },
        AirLaunchCombo = new() { Attacks = [Kick()] },
        BonusAttack = Finisher(Move.CancanKick, 16).Sounding(Sfx.HitGround),
        BonusAttackRadius = 2.4f,
        BonusEffectUnderFeet = SlamEffects.Fanfare.Name,
    };

    private static DamageObject Kick() => MeleeSkills.Launching(Move.CancanKick, 21);
}
