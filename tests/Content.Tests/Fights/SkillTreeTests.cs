using Arena.Content.Demonstrations;
using Arena.Engine.Scenery;
using Arena.Game.Foundation.Input;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Fights;

/// <summary>Every skill on sale, started by its real buttons in the scene of its demo. New skills join by being authored.</summary>
public class SkillTreeTests
{
    /// <summary>No body's middle comes nearer to a wall.</summary>
    private const float WallMargin = 0.15f;

    /// <summary>Skills that take turns, or are drawn at random, need several tries.</summary>
    private const int MostTries = 24;

    private readonly MemoryLogger _log = new();
    private readonly TrainingGround _ground;

    public SkillTreeTests() => _ground = new(ArenaGame.CreateWorld(seed: 1, _log));

    public static TheoryData<string> Heroes => [.. HeroList.All.Select(hero => hero.Figure.Name)];

    /// <summary>Where the hero stands and looks. Enemies whose place lies beyond a wall stand against it.</summary>
    private (string Name, Vector3 Place, float Bearing)[] TightSpots =>
    [
        ("into a corner", new(8.5f, 0, -8.5f), 135),
        ("out of a corner", new(11.5f, 0, -11.5f), -45),
        ("along a wall", new(11.5f, 0, 0), 4),
        ("at a gate", Gate.Point(outward: -3.2f), Gate.Side.Bearing()),
        ("with his back to a gate", Gate.Point(outward: -0.6f), Gate.Side.Bearing() + 180),
    ];

    private Entrance Gate => _ground.Place.Entrances.MaxBy(entrance => entrance.Width);

    /// <summary>What cools on a button silences all skills of that button, so nothing may cool on the ordinary attack's.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void With_the_whole_tree_bought_every_skill_can_be_started_and_a_blow_can_follow_it(string name)
    {
        var hero = HeroList.Find(name)!;
        var started = new HashSet<string>();
        var faults = new List<string>();
        foreach (var skill in hero.Skills)
        {
            var models = skill.Abilities().OfType<ActiveAbility>().Where(active => !active.IsFromWeapon)
                .Select(active => active.Model.SkillName).ToList();
            for (var attempt = 0; attempt < MostTries && !started.IsSupersetOf(models); attempt++)
            {
                using var show = new SkillDemonstration(_ground, skill, Vary(skill.Demo with { Needs = hero.Skills }, attempt));
                show.Hero.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill.Key));
                while (!show.IsOver && !started.IsSupersetOf(models)) show.Step();
                if (!CanStrikeNext(show)) faults.Add($"{skill} silences the ordinary attack");
            }
            faults.AddRange(models.Except(started).Select(model => $"{skill} never starts {model}"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData("Vanguard", Controls.Gadget)]
    [InlineData("Comet", Controls.Gadget)]
    [InlineData("Comet", Controls.Power)]
    public void Skills_that_take_turns_do_so_out_of_a_combo_and_a_dodge_too(string name, string button)
    {
        const int press = 20;
        (Key Key, int Since) combo = (Key.MouseLeft, 0), dodge = (Key.Space, 24);
        _ground.Lend(HeroList.Find(name)!.Skills.Select(skill => skill.Id));
        var started = new List<string>();
        foreach (var (key, since) in new[] { combo, combo, dodge, dodge, combo })
        {
            _ground.Clear();
            var hero = _ground.EnterHero(name);
            _ground.EnterOpponent(Brute.First.Figure.Name, hero, new(0, 1.6f));
            hero.Events.Subscribe<SkillStartSignal>(start =>
            {
                if (start.Skill.Family == button) started.Add(start.Skill.Key);
            });
            var keyboard = new ScriptedInput();
            _ground.World.Input.Device = keyboard;
            for (var frame = 0; frame < 90; frame++)
            {
                keyboard.ReleaseAll();
                if (frame >= since && frame < 30 && frame % 12 < 3) keyboard.Hold(key);
                if (frame >= press) keyboard.Hold(ScriptedButtons.KeyOf(button));
                _ground.World.Loop.StepFrames(1);
            }
        }

        Assert.Equal(5, started.Count);
        Assert.All(started.Zip(started.Skip(1)), turns => Assert.NotEqual(turns.First, turns.Second));
    }

    /// <summary>By the time a button counts as held, the skill that starts as it goes down is under way.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_hold_breaks_off_the_skill_that_its_button_has_started(string name)
    {
        var hero = HeroList.Find(name)!;
        var onButtons = hero.Skills.SelectMany(skill => skill.Abilities()).Concat(hero.Abilities()).OfType<ActiveAbility>()
            .Where(active => active.IsOnButton).ToLookup(active => active.Model.UseButtonTrigger);
        var faults =
            from hold in onButtons[ButtonState.HOLD]
            from press in onButtons[ButtonState.PRESS]
            where press.Model.SkillFamily == hold.Model.SkillFamily && !press.InterruptedBy.Contains(hold.Model.SkillFamily)
            select $"{hold.Model.SkillName} has to wait for {press.Model.SkillName}";
        Assert.Empty(faults);
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void No_skill_carries_anybody_out_of_the_arena_or_into_scenery(string name)
    {
        var faults = new List<string>();
        foreach (var skill in HeroList.Find(name)!.Skills.Where(skill => !skill.IsPassive || skill.Demo.EnemyStrikes))
        {
            foreach (var (spot, place, bearing) in TightSpots)
            {
                using var show = new SkillDemonstration(_ground, skill, stand: (place, bearing));
                if (FindFault(show) is { } fault) faults.Add($"{skill} {spot}: {fault}");
            }
            if (FindFaultAmongCrates(skill) is { } stuck) faults.Add($"{skill} among crates: {stuck}");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Empty(_log.Errors);
    }

    /// <summary>Skills that share a button are told apart by the distance of the enemy, or by whether he is armed.</summary>
    private static SkillDemo Vary(SkillDemo demo, int attempt) => (attempt % 4) switch
    {
        1 => demo with { Enemies = [new(0, 2)] },
        2 => demo with { Enemies = [new(0, 7)] },
        3 => demo with { Enemy = Gunman.First },
        _ => demo,
    };

    /// <summary>The player asks for a blow as soon as the hero is free, and gets it within a second.</summary>
    private bool CanStrikeNext(SkillDemonstration show)
    {
        while (!show.IsOver && !show.IsHeroDone) show.Step();
        var hasStruck = false;
        show.Hero.Events.Subscribe<SkillStartSignal>(signal => hasStruck |= signal.Skill.Family == SkillFamilies.Attack);
        var buttons = new ScriptedButtons(show.Hero, [ButtonPress.Tap(SkillFamilies.Attack, count: 9)]);
        _ground.World.Input.Device = buttons.Keyboard;
        for (var frame = 0; frame < 60 && !hasStruck; frame++)
        {
            buttons.Act();
            _ground.World.Loop.StepFrames(1);
        }
        return hasStruck;
    }

    private static string? FindFault(SkillDemonstration show)
    {
        IUnit[] units = [show.Hero, .. show.Enemies];
        while (!show.IsOver)
        {
            show.Step();
            foreach (var unit in units)
            {
                var place = unit.Body.Position;
                if (MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Z)) > ArenaScenery.HalfWidth - WallMargin || place.Y < -0.1f)
                    return $"{unit.Team} at {place:0.00} after {show.Seconds:0.00} s";
            }
        }
        return null;
    }

    /// <summary>A body may fly through a crate, but it must not end up in one that is still whole.</summary>
    private string? FindFaultAmongCrates(SkillDefinition skill)
    {
        using var show = new SkillDemonstration(_ground, skill);
        var places = new[] { 1.4f, 4.8f, 6 }.Select(ahead => show.Hero.Body.Position + Vector3.UnitZ * ahead);
        var crates = places.Where(place => show.Enemies.All(enemy => Vectors.FlatDistance(enemy.Body.Position, place) > 1))
            .Select(_ground.PlaceCrate).ToList();
        var fault = FindFault(show);
        _ground.World.Loop.StepFrames(30);
        foreach (var unit in show.Enemies.Append(show.Hero).Where(unit => !unit.IsDyingOrDead()))
            if (_ground.World.Physics.OverlapSphere(
                unit.Body.Position + Vector3.UnitY * 0.4f, 0.2f, _ground.World.Layers.Mask(ArenaLayers.DestroyableObject),
                new Collider[1]) > 0)
                fault ??= $"{unit.Team} is inside one at {unit.Body.Position:0.00}";
        crates.ForEach(crate => crate.Destroy());
        return fault;
    }
}
