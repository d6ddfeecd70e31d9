using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Search;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class Chandelier
{
    public static readonly SkillId Id = new("LynxChandelier");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 620,
        OpenedBy = [Clothesline.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Chandelier", "Люстра"),
        About = new(
            "Catch an enemy in the air with your line. The way down is free.",
            "Поймай тросом врага в воздухе. Спуск бесплатный."),
        Icon = new Icon().Shade(Box(-2.5f, -29, 5, 26)).Main(Ring(0, -4, 20, 6, 0, 180)).Main(Box(-25, -14, 9, 13, 2))
            .Main(Box(16, -14, 9, 13, 2)).Main(Box(-4.5f, 6, 9, 13, 2)).Accent(Flame(-20.5f, -20, 1)).Accent(Flame(20.5f, -20, 1))
            .Accent(Circle(0, 23, 5)),
        Abilities = () => [Ability.Press(Controls.Gadget, Launcher()), Ability.Launched(Controls.Gadget, Model())],
        Demo = new()
        {
            Enemies = [new(0, 4)], Needs = [Pounce.Skill], Inputs = [Tap(Controls.Power), Tap(Controls.Gadget)], Seconds = 2.6f,
        },
    };

    /// <summary>
    /// Apart from his other one, and tried before it. A launcher only considers the first enemy that it finds: a shared one would
    /// fail on somebody in the air for as long as this skill is not bought.
    /// </summary>
    private static WebSkillLauncherModel Launcher()
    {
        var launcher = WebSkills.Launcher("line up", Search());
        launcher.Cooldown = 2;
        launcher.WebAirYankSkillModel = Model();
        return launcher;
    }

    private static SearchUnitConfig Search() => VictimSearches.Airborne(distance: 8, halfAngle: 70);

    private static WebAirYankSkillModel Model() => new()
    {
        Key = "chandelier",
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = Search(),
        WebShootTrigger = Play(Move.WebLineUp),
        YankTrigger = Play(Move.WebYankDown),
        WebDespawnToFinalDelay = 0.36f,
        EnemyFallTrigger = Play(Move.WebSlammed),
        FallDamage = Special(Move.WebYankDown, 46, Outcomes.Slam()).Sounding(Sfx.HitGround),
    };
}
