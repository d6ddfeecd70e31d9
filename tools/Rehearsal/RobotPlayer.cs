using Arena.Engine.Input;
using Arena.Engine.Maths;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Attributes;

namespace Arena.Rehearsal;

/// <summary>
/// Plays battles with a keyboard, as somebody would who has just started: goes for the nearest enemy, strikes, sometimes dives, and tries
/// whatever other buttons his hero has.
/// </summary>
public sealed class RobotPlayer
{
    private const float Reach = 1.9f, Danger = 3, Safe = 6;
    private const float SecondsBetweenBlows = 0.22f;

    /// <summary>Degrees to either side within which an enemy is in the middle for him.</summary>
    private const float MiddleOfPicture = 8;

    private static readonly Key[] Steps = [Key.W, Key.D, Key.S, Key.A];

    private readonly World _world;
    private readonly float _attention;
    private readonly IUnitFactory _units;
    private readonly IActiveEnemyProvider _enemies;
    private readonly ICameraManager _cameras;
    private readonly ScriptedInput _input;
    private readonly RobotSpecials _specials;
    private readonly HashSet<IUnit> _noticed = [];
    private double _nextBlow;
    private double _nextDive;
    private float _side = 1;

    /// <param name="game">Its world's input is taken over.</param>
    /// <param name="attention">Share of the blows that he sees coming, from 0 to 1.</param>
    /// <param name="input">For a robot who also uses the menus; without it he has a device of his own.</param>
    public RobotPlayer(ArenaGame game, float attention, ScriptedInput? input = null)
    {
        (_world, _attention, _input) = (game.World, attention, input ?? new());
        _units = game.Container.Resolve<IUnitFactory>();
        _enemies = game.Container.Resolve<IActiveEnemyProvider>();
        _cameras = game.Container.Resolve<ICameraManager>();
        _specials = new(_world, _input, game.Set.Settings.PlayerPower);
    }

    public RobotStyle Style { get; set; }

    public RobotView View { get; set; }

    /// <summary>In place of his style.</summary>
    public RobotHabit? Habit { get; set; }

    private float CameraBearing => Angles.BearingOf(_cameras.PlayerCamera.Forward.OnGround());

    /// <summary>Presses what the next frame will read.</summary>
    public void Act()
    {
        _world.Input.Device = _input;
        _input.IsCursorLocked = true;
        _input.PointerMovement = default;
        _input.ReleaseAll();
        _noticed.RemoveWhere(static unit => !unit.IsAlive());
        if (_units.Player is not { } hero || !hero.IsAlive() || hero.IsDyingOrDead()) return;
        if (FindNearest(hero) is not { } enemy) return;
        var way = enemy.Body.Position - hero.Body.Position;
        _input.PointerMovement = new(Math.Clamp(DegreesToTurn(enemy, way), -12, 12), 0);
        if (Habit is { } habit)
        {
            Act(habit, hero, way);
            return;
        }

        if (Style is RobotStyle.Ordinary or RobotStyle.Hasty) WatchOut(hero);
        if (Style == RobotStyle.DodgeAndHit && way.Length() < Danger && IsDodgeReady(hero)) _input.Hold(Key.Space);
        var isBusy = Style is not (RobotStyle.OnlyAttacks or RobotStyle.DodgeAndHit) && _specials.Act(hero, way.Length(), Style);
        if (_world.Clock.Time < _nextDive) Walk(-way);
        else if (way.Length() > Reach) Walk(way);
        else if (!isBusy) Strike();
    }

    private void Act(RobotHabit habit, IUnit hero, Vector3 way)
    {
        var (distance, aside) = (way.Length(), new Vector3(way.Z, 0, -way.X));
        if (habit.Steps == RobotSteps.DodgesAside && distance < Danger && IsDodgeReady(hero))
        {
            _input.Hold(Key.Space);
            (_nextDive, _side) = (_world.Clock.Time + 0.15, -_side);
        }

        if (habit.IsBlow && distance < Reach) Strike();
        if (!habit.IsBlow && _specials.Act(hero, distance, habit)) return;
        if (_world.Clock.Time < _nextDive) Walk(aside * _side);
        else if (habit.Steps == RobotSteps.RunsAway)
        {
            if (distance < Safe) Walk(WayOut(hero.Body.Position, way, aside));
        }
        else if (habit.Steps != RobotSteps.StandsStill && distance > Reach) Walk(way);
    }

    /// <summary>Past the enemy and, at the border, back to the middle.</summary>
    private static Vector3 WayOut(Vector3 place, Vector3 way, Vector3 aside) =>
        (-way - 0.7f * aside).NormalizedOrZero() - place.Flat().NormalizedOrZero() * Math.Clamp((place.Flat().Length() - 6) / 4, 0, 1.6f);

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

    /// <summary>Each blow is seen or missed once, when it begins.</summary>
    private void WatchOut(IUnit hero)
    {
        for (var i = 0; i < _enemies.ActiveEnemy.Count; i++)
        {
            var unit = _enemies.ActiveEnemy[i].Unit;
            var isThreat = unit.State.Attributes.Has(UnitAttributesUtility.UsingSkill)
                && UnitUtils.DistanceBetweenCenters(unit, hero) < Danger;
            if (!isThreat) _noticed.Remove(unit);
            else if (_noticed.Add(unit) && _world.Random.Chance(_attention))
                _nextDive = _world.Clock.Time + _world.Random.Range(0.35f, 0.6f);
        }

        if (_nextDive > _world.Clock.Time && _nextDive < _world.Clock.Time + 0.1) _input.Hold(Key.Space);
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

    private IUnit? FindNearest(IUnit hero)
    {
        IUnit? nearest = null;
        for (var i = 0; i < _enemies.ActiveEnemy.Count; i++)
        {
            var enemy = _enemies.ActiveEnemy[i];
            if (enemy.Unit.IsDyingOrDead() || enemy.Tactic == EnemyTactic.Spawning) continue;
            if (nearest is null || UnitUtils.DistanceBetweenCenters(hero, enemy.Unit) < UnitUtils.DistanceBetweenCenters(hero, nearest))
                nearest = enemy.Unit;
        }

        return nearest;
    }
}
