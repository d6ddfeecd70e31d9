using Arena.Content.Moves;
using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Arena.Engine.Maths;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Animation;

namespace Arena.Rehearsal;

/// <summary>
/// Whatever the game announces to somebody who watches: rings on the floor, lasers, charges and swings, each with the time when it hits.
/// </summary>
internal sealed class RobotEyes(World world, IActiveEnemyProvider enemies)
{
    /// <summary>From centre to centre.</summary>
    private const float ReachOfSwing = 3, ReachOfCharge = 4;

    /// <summary>A body touches the edge of a ring with its side, and a laser ends somewhere on its front.</summary>
    private const float BodyRadius = 0.35f, Surroundings = 1.2f;

    /// <summary>Warnings that are due so close together are one to the player: one dodge answers them all.</summary>
    private const double SameMoment = 0.2;

    private readonly Dictionary<IUnit, SeenMove> _moves = [];
    private readonly HashSet<DrawnComponent> _marks = [];
    private readonly List<double> _known = [];
    private readonly List<double> _fresh = [];

    /// <summary>When the hits will land that have been announced since the last look.</summary>
    public IReadOnlyList<double> Look(IUnit hero)
    {
        _fresh.Clear();
        _known.RemoveAll(time => time < world.Clock.Time - SameMoment);
        foreach (var enemy in _moves.Keys)
            if (!enemy.IsAlive())
                _moves.Remove(enemy);
        LookForMarks(hero.Body.Position);
        for (var i = 0; i < enemies.ActiveEnemy.Count; i++) LookAt(enemies.ActiveEnemy[i].Unit, hero);
        return _fresh;
    }

    private void LookForMarks(Vector3 hero)
    {
        var effects = world.Drawing.Of<DrawnEffect>();
        _marks.RemoveWhere(mark => !effects.Contains(mark));
        for (var i = 0; i < effects.Count; i++)
            if (SecondsLeft(effects[i], hero) is { } seconds && _marks.Add(effects[i]))
                Notice(world.Clock.Time + seconds);
    }

    /// <summary>Null for what is no warning, or meant for another place.</summary>
    private static float? SecondsLeft(DrawnComponent effect, Vector3 hero)
    {
        var distance = (effect.Transform.Position - hero).Flat().Length();
        return effect switch
        {
            FloorMarker { Fill: < 1 } ring => distance < RadiusOf(ring) + BodyRadius ? (1 - ring.Fill) * ring.FillTime : null,
            AimMark { Charge: < 1 } laser => distance < Surroundings ? (1 - laser.Charge) * laser.ChargeTime : null,
            _ => null,
        };

        static float RadiusOf(FloorMarker ring) => ring.Radius * ring.Transform.Scale.X;
    }

    private void LookAt(IUnit enemy, IUnit hero)
    {
        if (enemy.IsDyingOrDead() || !enemy.CombatManager.ActiveSkills.HasActive || ClipOf(enemy) is not { } clip)
        {
            _moves.Remove(enemy);
            return;
        }

        if (!_moves.TryGetValue(enemy, out var move) || move.Clip != clip) _moves[enemy] = move = new(clip, world.Clock.Time);
        if (move.IsNoticed || TimeOfHit(move, UnitUtils.DistanceBetweenCenters(enemy, hero)) is not { } time) return;
        move.IsNoticed = true;
        Notice(time);
    }

    private double? TimeOfHit(SeenMove move, float distance)
    {
        if (move.Clip.Name == Move.BullRun) return distance < ReachOfCharge ? world.Clock.Time + SameMoment : null;
        foreach (var called in move.Clip.Events)
            if (called.Argument is AnimatorEventsConfig.CHECK_FOR_HIT && distance < ReachOfSwing)
                return move.StartTime + called.Time;
        return null;
    }

    private void Notice(double time)
    {
        if (time < world.Clock.Time || _known.Exists(known => Math.Abs(known - time) < SameMoment)) return;
        _known.Add(time);
        _fresh.Add(time);
    }

    private static Clip? ClipOf(IUnit unit) => unit.Body.Transform.Object.GetInChildren<Animator>()?.Move;

    private sealed class SeenMove(Clip clip, double startTime)
    {
        public Clip Clip => clip;
        public double StartTime => startTime;
        public bool IsNoticed { get; set; }
    }
}
