using Arena.Common.Metagame.Services;
using Arena.Content.Settings;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Weapons;
using Arena.Game.Levels.Enemies;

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

    public override string ToString() =>
        $"{Enemy} at {string.Join(' ', Places)}, {Direct?.Key ?? string.Join(", ", Inputs)}{(HeroWeapon is null ? "" : $", with {HeroWeapon}")}";
}

/// <summary>Plays a setup again and again in one world, each time with new units.</summary>
internal sealed class SkillTrial
{
    /// <summary>Half the game's rate, which makes trying every frame four times cheaper.</summary>
    public const int FramesPerSecond = 30;

    private const int TapFrames = 2, HoldFrames = 12, PauseFrames = 6;

    private readonly string _hero;
    private readonly TrainingGround _ground;
    private readonly ScriptedInput _player = new();
    private readonly List<IUnit> _units = [];
    private readonly Queue<Key?> _keys = [];
    private SkillSetup _setup = null!;
    private bool _isUsed;

    public SkillTrial(HeroDefinition hero, IEnumerable<SkillDefinition> obtained)
    {
        _hero = hero.Figure.Name;
        World = ArenaGame.CreateWorld(seed: 1, Log);
        World.Input.Device = _player;
        _ground = new(World);
        foreach (var skill in obtained) _ground.Container.Resolve<ISkillService>().ObtainTemporary(skill.Id);
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();

    /// <summary>The hero, then the enemies.</summary>
    public IReadOnlyList<IUnit> Units => _units;

    public IUnit Actor => _units[_setup.EnemyActs ? 1 : 0];
    public IUnit Opponent => _units[_setup.EnemyActs ? 0 : 1];
    public bool HasInputLeft => _keys.Count > 0;

    public void Start(SkillSetup setup)
    {
        Clear();
        (_setup, _isUsed) = (setup, false);
        var hero = Add(_ground.EnterHero(_hero));
        hero.State.InitAttackPower(100);
        if (setup.HeroWeapon is { } weapon) hero.Weapons.EquipWeapon(weapon);
        foreach (var place in setup.Places)
        {
            var body = hero.Body.Transform;
            var enemy = Add(_ground.EnterEnemy(setup.Enemy.Figure.Name, body.Position + body.Right * place.X + body.Forward * place.Y));
            enemy.Body.Forward = (body.Position - enemy.Body.Position).Flat();
            _ground.Container.Resolve<IActiveEnemyProvider>().ActivateEnemy(enemy.Body.Transform.Object.Require<EnemyController>());
        }

        for (var frame = 0; frame < 3; frame++) World.Loop.Step(1f / FramesPerSecond);
        foreach (var input in setup.Inputs) Queue(input);
    }

    public void Step()
    {
        _player.ReleaseAll();
        if (_keys.TryDequeue(out var key) && key is { } held) _player.Hold(held);
        if (_setup.Direct is { } model && !_isUsed) TryUse(model);
        World.Loop.Step(1f / FramesPerSecond);
    }

    public void StopInput()
    {
        _keys.Clear();
        _isUsed = true;
    }

    public static Key KeyOf(string family) => Controls.Create().KeyboardControls.First(control => control.Action == family).Key;

    public static void Kill(IUnit unit)
    {
        // Past whatever shields the unit at this moment.
        unit.Health.Subtract(unit.State.Health.Value);
        unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        unit.TakeHit(new DamageObject { Data = { Damage = 1 } });
    }

    private IUnit Add(IUnit unit)
    {
        _units.Add(unit);
        unit.Animator.SkinTransform.Object.Require<Animator>().IsSeen = false;
        return unit;
    }

    private void Clear()
    {
        StopInput();
        _player.ReleaseAll();
        foreach (var unit in _units.Where(unit => unit.IsAlive())) unit.Body.Destroy();
        _units.Clear();
        World.Loop.Step(1f / FramesPerSecond);
    }

    private void Queue(ButtonPress input)
    {
        var key = KeyOf(input.Family);
        for (var press = 0; press < input.Count; press++)
        {
            for (var frame = 0; frame < (input.IsHold ? HoldFrames : TapFrames); frame++) _keys.Enqueue(key);
            for (var frame = 0; frame < PauseFrames; frame++) _keys.Enqueue(null);
        }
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
