using Arena.Content.Demonstrations;
using Arena.Engine.Scenery;
using Arena.Game.Cameras;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Weapons;

namespace Arena.Content.Tests.Skills;

/// <summary>Who stands where, and how a skill is started.</summary>
/// <param name="Enemy">The kind of all enemies.</param>
/// <param name="Places">In metres to the hero's right and ahead of him.</param>
internal sealed record SkillSetup(EnemyDefinition Enemy, IReadOnlyList<Vector2> Places)
{
    public IReadOnlyList<ButtonPress> Inputs { get; init; } = [];
    public WeaponPreset? HeroWeapon { get; init; }

    /// <summary>Used without a button, as soon as it is available.</summary>
    public ActiveSkillModel? Direct { get; init; }

    /// <summary>The skill is the first enemy's, not the hero's.</summary>
    public bool EnemyActs { get; init; }

    /// <summary>Where the hero stands and where he looks, in place of the arena's start.</summary>
    public (Vector3 Position, float Bearing)? Start { get; init; }

    /// <summary>The first enemy has just lost his weapon.</summary>
    public bool IsDisarmed { get; init; }

    /// <summary>The first enemy stands outside, as on his way in.</summary>
    public bool IsBehindGate { get; init; }

    private string Keys => string.Join(", ", Inputs.Select(input => $"{(input.IsHold ? "hold" : "tap")} {input.Family}"));

    public override string ToString() => $"{Enemy} at {string.Join(' ', Places)}, {Direct?.Key ?? Keys}";
}

/// <summary>Plays a setup again and again in one world, each time with new units.</summary>
internal sealed class SkillTrial
{
    /// <summary>Half the game's rate, which makes trying every frame four times cheaper.</summary>
    public const int FramesPerSecond = 30;

    private readonly string _hero;
    private readonly TrainingGround _ground;
    private readonly List<IUnit> _units = [];
    private ScriptedButtons? _buttons;
    private SkillSetup _setup = null!;
    private bool _isUsed;

    public SkillTrial(HeroDefinition hero, IEnumerable<SkillDefinition> obtained)
    {
        _hero = hero.Figure.Name;
        World = ArenaGame.CreateWorld(seed: 1, Log);
        _ground = new(World);
        _ground.Lend(obtained.Select(skill => skill.Id));
    }

    public World World { get; }
    public ArenaScenery Place => _ground.Place;
    public MemoryLogger Log { get; } = new();

    /// <summary>The hero, then the enemies.</summary>
    public IReadOnlyList<IUnit> Units => _units;

    public IUnit Actor => _units[_setup.EnemyActs ? 1 : 0];
    public IUnit Opponent => _units[_setup.EnemyActs ? 0 : 1];
    public CameraType Camera => _ground.Container.Resolve<ICameraManager>().CurrentCamera;
    public bool HasInputLeft => _buttons is { IsOver: false };

    public void Start(SkillSetup setup)
    {
        StopInput();
        _ground.Clear();
        _units.Clear();
        (_setup, _isUsed) = (setup, false);
        var (position, bearing) = setup.Start ?? (Place.Start, Place.StartBearing);
        var hero = Add(_ground.EnterHero(_hero, position, bearing));
        hero.State.InitAttackPower(100);
        if (setup.HeroWeapon is { } weapon) hero.Weapons.EquipWeapon(weapon);
        foreach (var place in setup.Places) Add(_ground.EnterOpponent(setup.Enemy.Figure.Name, hero, place));
        if (setup.IsDisarmed) _units[1].Weapons.DropCurrentWeapon(destroy: false, new(8, 0, 0));
        if (setup.IsBehindGate) PutOutside(_units[1], hero.Body.Forward);
        for (var frame = 0; frame < 3; frame++) World.Loop.Step(1f / FramesPerSecond);

        // Some enemies only leap at a hero whom nothing engages.
        if (setup.EnemyActs) hero.CombatManager.PassiveSkills.Clear();
        _buttons = new(hero, setup.Inputs);
        World.Input.Device = _buttons.Keyboard;
    }

    public void Step()
    {
        _buttons?.Act();
        if (_setup.Direct is { } model && !_isUsed) TryUse(model);
        World.Loop.Step(1f / FramesPerSecond);
    }

    public void StopInput()
    {
        _buttons?.Keyboard.ReleaseAll();
        _buttons = null;
        _isUsed = true;
    }

    public static void Kill(IUnit unit)
    {
        // Past whatever shields the unit at this moment.
        unit.Health.Subtract(unit.State.Health.Value);
        unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        unit.TakeHit(new DamageObject { Data = { Damage = 1 } });
    }

    private static void PutOutside(IUnit enemy, Vector3 outwards)
    {
        enemy.Body.Transform.Position += outwards * (Border.Thickness + 1.5f);
        enemy.State.Attributes.Apply(UnitAttributesUtility.Spawning);
        UnitUtils.UseTransparentLayer(enemy.Body);
    }

    private IUnit Add(IUnit unit)
    {
        _units.Add(unit);
        unit.Animator.SkinTransform.Object.Require<Animator>().IsSeen = false;
        return unit;
    }

    private void TryUse(ActiveSkillModel model)
    {
        var skills = Actor.CombatManager.ActiveSkills;
        var skill = skills.Get(skills.Add(model));
        if (skills.HasActive || !skill.IsAvailable()) return;
        _isUsed = true;
        skill.Use();
    }
}
