using System.Diagnostics.CodeAnalysis;
using Arena.Engine.Input;
using Arena.Engine.Maths;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Enemies;

namespace Arena.Rehearsal;

/// <summary>
/// Plays battles with a keyboard: goes for the nearest enemy, strikes, tries whatever other buttons his hero has, and dodges what he sees
/// coming.
/// </summary>
public sealed class RobotPlayer
{
    private const float Reach = 1.9f, Danger = 3, Safe = 6;

    /// <summary>How long before a hit he dodges if all goes well, by how much he is early or late otherwise, and how soon he can.</summary>
    private const float LeadOfDodge = 0.18f, Clumsiness = 0.25f, ReactionTime = 0.22f;

    private const float DodgeTime = 0.15f;

    /// <summary>Degrees to either side within which an enemy is in the middle for him.</summary>
    private const float MiddleOfPicture = 8;

    private static readonly Key[] Steps = [Key.W, Key.D, Key.S, Key.A];

    private readonly World _world;
    private readonly IUnitFactory _units;
    private readonly IActiveEnemyProvider _enemies;
    private readonly ICameraManager _cameras;
    private readonly ScriptedInput _input;
    private readonly RobotSpecials _specials;
    private readonly RobotEyes _eyes;
    private readonly List<double> _dodges = [];
    private double _nextBlow;
    private double _endOfDodge;
    private Vector3 _dodge;
    private float _side = 1;
    private IUnit? _victim;

    /// <param name="game">Its world's input is taken over.</param>
    /// <param name="attention">As below.</param>
    /// <param name="input">For a robot who also uses the menus; without it he has a device of his own.</param>
    public RobotPlayer(ArenaGame game, float attention, ScriptedInput? input = null)
    {
        (_world, Attention, _input) = (game.World, attention, input ?? new());
        _units = game.Container.Resolve<IUnitFactory>();
        _enemies = game.Container.Resolve<IActiveEnemyProvider>();
        _cameras = game.Container.Resolve<ICameraManager>();
        _specials = new(_world, _input, game.Set.Settings.PlayerPower);
        _eyes = new(_world, _enemies);
    }

    /// <summary>Share of the hits that he sees coming, from 0 to 1.</summary>
    public float Attention { get; set; }

    public float SecondsBetweenBlows { get; set; } = 0.22f;

    /// <summary>He presses his other buttons in the middle of blows and dodges, too.</summary>
    public bool IsHasty { get; set; }

    public RobotView View { get; set; }

    /// <summary>In place of all thinking.</summary>
    public RobotHabit? Habit { get; set; }

    private float CameraBearing => Angles.BearingOf(_cameras.PlayerCamera.Forward.OnGround());

    /// <summary>Presses what the next frame will read.</summary>
    public void Act()
    {
        _world.Input.Device = _input;
        _input.IsCursorLocked = true;
        _input.PointerMovement = default;
        _input.ReleaseAll();
        if (_units.Player is not { } hero || !hero.IsAlive() || hero.IsDyingOrDead()) return;
        if (Habit is not { StaysWithVictim: true } || !IsFighting(_victim)) _victim = FindNearest(hero);
        if (_victim is not { } enemy) return;
        var way = enemy.Body.Position - hero.Body.Position;
        _input.PointerMovement = new(Math.Clamp(DegreesToTurn(enemy, way), -12, 12), 0);
        if (Habit is { } habit)
        {
            Act(habit, hero, way);
            return;
        }

        WatchOut(hero, way);
        var isBusy = _specials.Act(hero, way.Length(), IsHasty);
        if (_world.Clock.Time < _endOfDodge) Walk(_dodge);
        else if (way.Length() > Reach) Walk(way);
        else if (!isBusy) Strike();
    }

    private void Act(RobotHabit habit, IUnit hero, Vector3 way)
    {
        var distance = way.Length();
        if (distance < Danger && IsDodgeReady(hero) && DodgeOf(habit.Steps, way) is { } direction) Dodge(direction);
        var isBusy = _specials.Act(hero, distance, habit);
        if (habit.HasBlows && !isBusy && distance < Reach) Strike();
        if (_world.Clock.Time < _endOfDodge) Walk(_dodge);
        else if (habit.Steps == RobotSteps.RunsAway)
        {
            if (distance < Safe) Walk(WayOut(hero.Body.Position, way));
        }
        else if (habit.Steps != RobotSteps.StandsStill && distance > Reach) Walk(way);
    }

    public override string ToString() => Habit?.ToString() ?? $"sees {Attention:0%}";

    private Vector3? DodgeOf(RobotSteps steps, Vector3 way) => steps switch
    {
        RobotSteps.DodgesAside => AsideOf(way),
        RobotSteps.DodgesBack => -way,
        RobotSteps.DodgesThrough => way,
        _ => null,
    };

    private void Dodge(Vector3 direction)
    {
        _input.Hold(Key.Space);
        (_dodge, _endOfDodge) = (direction, _world.Clock.Time + DodgeTime);
    }

    /// <summary>Once to one side, once to the other.</summary>
    private Vector3 AsideOf(Vector3 way) => new Vector3(way.Z, 0, -way.X) * (_side = -_side);

    /// <summary>Past the enemy and, at the border, back to the middle.</summary>
    private static Vector3 WayOut(Vector3 place, Vector3 way) =>
        (-way - 0.7f * new Vector3(way.Z, 0, -way.X)).NormalizedOrZero()
        - place.Flat().NormalizedOrZero() * Math.Clamp((place.Flat().Length() - 6) / 4, 0, 1.6f);

    private float DegreesToTurn(IUnit enemy, Vector3 way)
    {
        switch (View)
        {
            case RobotView.AlongTheWay: return Angles.Difference(CameraBearing, Angles.BearingOf(way)) / 3;
            case RobotView.EnemyInTheMiddle when _world.Drawing.MainCamera?.Transform is { } eye:
                var aside = Angles.Difference(Angles.BearingOf(eye.Forward), Angles.BearingOf(enemy.Body.Position - eye.Position));
                return MathF.CopySign(MathF.Max(0, MathF.Abs(aside) - MiddleOfPicture), aside);
            default: return 0;
        }
    }

    private void Strike()
    {
        if (_world.Clock.Time < _nextBlow) return;
        _nextBlow = _world.Clock.Time + SecondsBetweenBlows;
        _input.Hold(Key.MouseLeft);
    }

    /// <summary>Each warning is seen or missed once. Who sees more also dodges closer to the right moment.</summary>
    private void WatchOut(IUnit hero, Vector3 way)
    {
        var now = _world.Clock.Time;
        foreach (var hit in _eyes.Look(hero))
        {
            if (!_world.Random.Chance(Attention)) continue;
            var error = (1 - Attention) * _world.Random.Range(-Clumsiness, Clumsiness);
            _dodges.Add(Math.Max(now + ReactionTime, hit - LeadOfDodge + error));
        }

        _dodges.RemoveAll(dodge => dodge < now - LeadOfDodge);
        if (_dodges.Exists(dodge => dodge <= now) && IsDodgeReady(hero)) Dodge(AsideOf(way));
    }

    private static bool IsDodgeReady(IUnit hero)
    {
        var skills = hero.CombatManager.ActiveSkills.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (skills[i].Family == Controls.Evade && skills[i].Enabled && skills[i].Cooldown > 0)
                return false;
        return true;
    }

    /// <summary>Keys know eight directions, as the camera sees them.</summary>
    private void Walk(Vector3 direction)
    {
        var octant = (int)MathF.Round(Angles.Wrap(Angles.BearingOf(direction) - CameraBearing) / 45) % 8;
        for (var i = 0; i < Steps.Length; i++)
            if (MathF.Abs(Angles.Difference(octant * 45, i * 90)) < 50)
                _input.Hold(Steps[i]);
    }

    private static bool IsFighting([NotNullWhen(true)] IUnit? unit) => unit.IsAlive() && !unit.IsDyingOrDead();

    private IUnit? FindNearest(IUnit hero)
    {
        IUnit? nearest = null;
        for (var i = 0; i < _enemies.ActiveEnemy.Count; i++)
        {
            var enemy = _enemies.ActiveEnemy[i];
            if (!IsFighting(enemy.Unit) || enemy.Tactic == EnemyTactic.Spawning) continue;
            if (nearest is null || UnitUtils.DistanceBetweenCenters(hero, enemy.Unit) < UnitUtils.DistanceBetweenCenters(hero, nearest))
                nearest = enemy.Unit;
        }

        return nearest;
    }
}
