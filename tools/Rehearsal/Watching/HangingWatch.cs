using Arena.Engine.Physics;

namespace Arena.Rehearsal.Watching;

/// <summary>
/// Finds bodies that hang in the air though no skill holds them there: whoever stands, kneels, lies or is stunned has ground beneath him,
/// or falls first.
/// </summary>
public sealed class HangingWatch
{
    private const float LowestHang = 0.15f, LongestHang = 0.3f;

    /// <summary>In metres per second. Whoever moves faster up or down jumps, flies or falls.</summary>
    private const float Drift = 0.5f;

    private readonly World _world;
    private readonly List<Body> _bodies = [];
    private readonly List<string> _found = [];
    private readonly Collider[] _ground = new Collider[1];
    private int _frame;

    public HangingWatch(PlayedBattle battle)
    {
        _world = battle.World;
        var present = new List<AbstractUnit>();

        // Most enemies of a level are built before it begins, and wait switched off.
        _world.Objects.FindAll(present, includeInactive: true);
        _bodies.AddRange(present.Select(unit => new Body(unit)));
        battle.Game.Container.Resolve<IUnitFactory>().OnSpawnUnit += unit => _bodies.Add(new(unit));
        battle.Stepped += Look;
    }

    /// <summary>Who, in which frame of the battle and in what state, once for each time that somebody hangs.</summary>
    public IReadOnlyList<string> Found => _found;

    private void Look()
    {
        _frame++;
        _bodies.RemoveAll(static body => !body.Unit.IsAlive());
        foreach (var body in _bodies)
        {
            var (time, height) = (_world.Clock.DeltaTime, body.Unit.Body.Position.Y);
            var isStill = MathF.Abs(height - body.Height) <= Drift * time;
            body.Height = height;
            var before = body.Seconds;
            body.Seconds = isStill && IsLoose(body.Unit) && !HasGround(body.Unit) ? before + time : 0;
            if (before < LongestHang && body.Seconds >= LongestHang) _found.Add(Describe(body.Unit));
        }
    }

    /// <summary>A jump, a throw, a web or a combo in the air takes away the gravity of those whom it holds.</summary>
    private static bool IsLoose(IUnit unit) => unit.Body.Transform.Object.IsActive && !unit.Holds.SuspendsGravity;

    /// <summary>Beneath any part of his feet: he may stand on the rim of a crate.</summary>
    private bool HasGround(IUnit unit)
    {
        var radius = unit.Body.Radius;
        var center = unit.Body.Position + Vector3.UnitY * (radius - LowestHang);
        return _world.Physics.OverlapSphere(center, 0.97f * radius, unit.Movement.Settings.WalkableLayer, _ground) > 0;
    }

    private string Describe(IUnit unit)
    {
        var combat = unit.CombatManager;
        var doings = combat.ReactionManager.ActiveReactions.Select(reaction => reaction.GetType().Name)
            .Append(combat.ActiveSkills.ActiveSkill?.ShortName());
        return FormattableString.Invariant(
            $"frame {_frame}, {unit.Body.Transform.Object.Name}, {unit.Body.Position.Y:0.0} m up: {string.Join(' ', doings)}");
    }

    private sealed class Body(IUnit unit)
    {
        public IUnit Unit => unit;
        public float Height { get; set; }

        /// <summary>For how long it hangs.</summary>
        public float Seconds { get; set; }
    }
}
