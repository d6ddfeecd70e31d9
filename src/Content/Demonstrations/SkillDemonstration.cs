using Arena.Game.Foundation.Values;

namespace Arena.Content.Demonstrations;

/// <summary>
/// One skill, performed with its real buttons on real enemies as its definition says: for films and tests. It takes over the input
/// of the training ground's world. Dispose of it before the next one starts on the same ground.
/// </summary>
public sealed class SkillDemonstration : IDisposable
{
    /// <summary>Frames in which everybody settles on the floor, before the demonstration begins.</summary>
    private const int SettlingFrames = 10;

    private const int FullAttackPower = 100;

    private readonly TrainingGround _ground;
    private readonly SkillDemo _demo;
    private readonly ScriptedButtons _buttons;
    private readonly List<IUnit> _enemies = [];

    /// <param name="ground">Without anybody on it.</param>
    /// <param name="skill">The hero owns it, and those that its demo needs.</param>
    /// <param name="demo">In place of the skill's own.</param>
    /// <param name="stand">Where he stands and where he looks. Without one the scene lies across the middle of the ground.</param>
    public SkillDemonstration(
        TrainingGround ground, SkillDefinition skill, SkillDemo? demo = null,
        (Vector3 Place, float Bearing)? stand = null)
    {
        (_ground, Skill, _demo) = (ground, skill, demo ?? skill.Demo);
        ground.Lend([skill.Id, .. _demo.Needs.Select(other => other.Id)]);
        var (place, bearing) = stand ?? (new(0, 0, -4), 0);
        Hero = ground.EnterHero(HeroList.OwnerOf(skill).Figure.Name, place, bearing);
        foreach (var offset in _demo.Enemies) _enemies.Add(ground.EnterOpponent(_demo.Enemy.Figure.Name, Hero, offset));
        _buttons = new(Hero, skill.DemoInputs);
        ground.World.Input.Device = _buttons.Keyboard;
        ground.World.Loop.StepFrames(SettlingFrames);
        Hero.State.InitAttackPower(FullAttackPower);
    }

    public SkillDefinition Skill { get; }
    public IUnit Hero { get; }
    public IReadOnlyList<IUnit> Enemies => _enemies;

    /// <summary>Of game time, since the first press.</summary>
    public float Seconds { get; private set; }

    public bool IsOver => Seconds >= _demo.Seconds;

    /// <summary>He has pressed every button, and his skills have ended.</summary>
    public bool IsHeroDone => _buttons.IsOver && !Hero.CombatManager.ActiveSkills.HasActive;

    /// <summary>Seconds of game time since an enemy last lost health; null until one does.</summary>
    public float? SinceLastBlow { get; private set; }

    /// <summary>Who has to be drawn.</summary>
    public static IEnumerable<FigureSpec> CastOf(SkillDefinition skill) => [HeroList.OwnerOf(skill).Figure, skill.Demo.Enemy.Figure];

    /// <summary>Runs one frame of the world.</summary>
    public void Step()
    {
        _buttons.Act();
        if (_demo.EnemyStrikes) Attack(_enemies[0]);
        var health = EnemyHealth();
        _ground.World.Loop.StepFrames(1);
        Seconds += _ground.World.Clock.DeltaTime;
        SinceLastBlow = EnemyHealth() < health ? 0 : SinceLastBlow + _ground.World.Clock.DeltaTime;
    }

    public void Dispose() => _ground.Clear();

    private int EnemyHealth()
    {
        var health = 0;
        foreach (var enemy in _enemies) health += enemy.State.Health.Value;
        return health;
    }

    private void Attack(IUnit enemy)
    {
        if (!enemy.IsAlive() || !enemy.CanUseSkill || enemy.CombatManager.ActiveSkills.HasActive) return;
        var way = (Hero.Body.Position - enemy.Body.Position).ToGround();
        if (UnitUtils.DistanceBetweenColliders(enemy, Hero) > 0.8f) enemy.Movement.Move(way, isRun: true);
        else if (enemy.CombatManager.SkillTaskManager.GetPreparedSkill() is { Enabled: true } attack) attack.Use();
        else enemy.Movement.StopMove();
    }
}
