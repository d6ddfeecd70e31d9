using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>
/// Shows a skill of the hero above it from the side, low over the floor, with him and his victim in the picture, or him and the crowd
/// that he strikes. It goes when the skill does, however that ends.
/// </summary>
public sealed class SideCamera : VirtualCamera, ILateUpdate
{
    /// <summary>Two who strike each other are no farther apart.</summary>
    private const float CloseFight = 1.6f;

    /// <summary>Height of the view's middle when it shows a crowd: whoever is thrown into the air stays in the picture.</summary>
    private const float CrowdHeight = 1.6f;

    /// <summary>From so near an enemy can strike the hero.</summary>
    private const float Reach = 3;

    /// <summary>An ultimate drives its crowd before it, and strikes them there again.</summary>
    private const float CrowdReach = 4;

    /// <summary>Fighters are kept within this part of the picture.</summary>
    private const float SafePart = 0.8f;

    /// <summary>From a chest to what must be seen above and below it.</summary>
    private const float HalfBody = 0.55f;

    /// <summary>The view goes no farther away than so many times its own distance.</summary>
    private const float MostRoom = 1.8f;

    /// <summary>Seconds. It makes room at once, and doesn't hurry back.</summary>
    private const float BackLag = 0.12f, CloseLag = 0.5f;

    /// <summary>The middle of the picture keeps away from what it may not look into.</summary>
    private const float Clearance = 0.5f;

    /// <summary>A line of sight that passes a fighter more closely is covered.</summary>
    private const float BodyWidth = 0.45f;

    /// <summary>In corners and crowds it looks more over his shoulder, or more into his face.</summary>
    private static readonly float[] Aslant = [0, -20, 20, 40];

    /// <summary>So far it turns from the side to see one fighter more.</summary>
    private const float DegreesPerFault = 30;

    /// <summary>As bad as so many who are covered.</summary>
    private const float WrongSide = 3;

    private static readonly Vector3 Lag = new(0.1f, 0.16f, 0.1f);

    private readonly List<IUnit> _others = [];
    private IUnit? _hero;
    private IUnit? _victim;
    private IActiveSkill? _skill;
    private SoftPoint _middle;
    private IActiveEnemyProvider? _activeEnemies;
    private float _bearing;
    private float _distance;
    private float _floor;

    /// <summary>Four, which say whether it may stand where it is.</summary>
    public required IReadOnlyList<SafeFatalityCameraController> Guards { get; init; }

    /// <summary>Degrees between the way in which the hero strikes and the way in which this looks.</summary>
    public float Side { get; init; } = 75;

    /// <summary>1 for the hero's right and -1 for his left, if he would hide his victim from the other one.</summary>
    public int BetterSide { get; init; }

    public float Distance { get; init; } = 4;

    /// <summary>Above the floor.</summary>
    public float Height { get; init; } = 0.8f;

    /// <summary>How far ahead of the hero the middle of the picture lies while he strikes at nobody in particular.</summary>
    public float Ahead { get; init; } = 1;

    /// <summary>Where nobody can stand: the middle of the picture doesn't lie there either.</summary>
    public LayerMask Walls { get; init; }

    public override Vector3? Subject => _middle.Position;
    public override Transform? Followed => _hero.IsAlive() ? _hero.Body.Transform : null;
    public override Transform? AlsoFollowed => _victim.IsAlive() ? _victim.Body.Transform : null;

    /// <summary>Half the width and half the height of the picture's safe part at a distance of one metre.</summary>
    private Vector2 Slope =>
        new Vector2(World.Drawing.MainCamera?.Aspect ?? 1, 1) * (MathF.Tan(FieldOfView / 2 * Angles.ToRadians) * SafePart);

    public void LateUpdate(float deltaTime)
    {
        if (_skill is not { Status: SkillStatus.Running }) Object.SetActive(false);
    }

    public void Construct(IActiveEnemyProvider? activeEnemies = null) => _activeEnemies = activeEnemies;

    protected override void Move(float unscaledDeltaTime)
    {
        FindOthers();
        _middle.Follow(Middle(), Lag, unscaledDeltaTime);
        var needed = DistanceNeeded();
        _distance = float.Lerp(needed, _distance, MathF.Exp(-unscaledDeltaTime / (needed > _distance ? BackLag : CloseLag)));
        Place();
    }

    protected override void OnEnabled()
    {
        _hero = Object.GetInParents<IUnit>()!;
        FindSkill(_hero);
        FindOthers();
        _floor = _victim.IsAlive() ? MathF.Min(_hero.Body.Position.Y, _victim.Body.Position.Y) : _hero.Body.Position.Y;
        _middle.Place(Middle());
        StandWhereMostIsSeen();
        base.OnEnabled();
    }

    private void FindSkill(IUnit hero)
    {
        (_skill, _victim) = (null, null);
        foreach (var skill in hero.CombatManager.ActiveSkills.AllSkills)
        {
            if (skill.Status != SkillStatus.Running) continue;
            _skill = skill;
            if (skill.Target is UnitSkillTarget { Unit: var target } && target != hero) _victim = target;
            if (_victim is not null) return;
        }
    }

    /// <summary>Those who strike at the hero, since the player must see it coming; and all whom he can reach if he has no victim.</summary>
    private void FindOthers()
    {
        _others.Clear();
        for (var i = 0; i < (_activeEnemies?.ActiveEnemy.Count ?? 0); i++)
        {
            var enemy = _activeEnemies!.ActiveEnemy[i].Unit;
            if (enemy == _victim) continue;
            var isShown = !_victim.IsAlive() || enemy.State.Attributes.Has(UnitAttributesUtility.UsingSkill);
            if (isShown && UnitUtils.DistanceBetweenCenters(enemy, _hero!) < (_victim.IsAlive() ? Reach : CrowdReach)) _others.Add(enemy);
        }
    }

    /// <summary>On the player's side of the fight if nothing speaks against it, so that what is on his left stays there.</summary>
    private void StandWhereMostIsSeen()
    {
        var strike = Angles.BearingOf(_victim.IsAlive() ? _victim.Body.Position - _hero!.Body.Position : _hero!.Body.Forward);
        var fight = _victim.IsAlive() ? _victim.Body.Position - Angles.DirectionOf(strike) * CloseFight / 2 : _middle.Position;
        var eye = World.Drawing.MainCamera?.Transform.Position ?? Vector3.Zero;
        var near = Vector3.Dot(eye - _middle.Position, Angles.DirectionOf(strike + 90)) < 0 ? -1 : 1;
        var (best, fewest) = (strike - Side * near, float.MaxValue);
        foreach (var aslant in Aslant)
            foreach (var side in (ReadOnlySpan<int>)[near, -near])
            {
                StandAt(strike - (Side + aslant) * side, fight);
                if (Guards.Any(static guard => guard.HasObstacles())) continue;
                var faults = CountCovered(fight) + MathF.Abs(aslant) / DegreesPerFault + (side == -BetterSide ? WrongSide : 0);
                if (faults < fewest) (best, fewest) = (_bearing, faults);
            }

        StandAt(best, fight);
    }

    private void StandAt(float bearing, Vector3 fight)
    {
        _bearing = bearing;
        _distance = DistanceNeeded();
        Place();
        PlaceGuards(fight);
    }

    /// <summary>Along the way from the lens to the fighters, as they will stand; and halfway to them now, while he is still far.</summary>
    private void PlaceGuards(Vector3 fight)
    {
        var way = Angles.DirectionOf(_bearing) * Distance;
        ReadOnlySpan<Vector3> guarded =
            [fight - way * 0.9f, fight - way * 0.6f, fight - way * 0.3f, (Transform.Position + _middle.Position) / 2];
        for (var i = 0; i < Guards.Count; i++) Guards[i].SphereCenter.Position = guarded[i] with { Y = _floor };
    }

    /// <summary>How many stand before the fighters, and how many of the crowd are behind the hero or behind each other.</summary>
    private int CountCovered(Vector3 fight)
    {
        var hero = _victim.IsAlive() ? fight : _hero!.Body.Position;
        var covered = 0;
        for (var i = 0; i < (_activeEnemies?.ActiveEnemy.Count ?? 0); i++)
        {
            var enemy = _activeEnemies!.ActiveEnemy[i].Unit;
            if (enemy == _victim) continue;
            if (IsBehind(hero, enemy.Body.Position) || (_others.Contains(enemy) && IsCovered(enemy, hero))) covered++;
        }

        return covered;
    }

    private bool IsCovered(IUnit enemy, Vector3 hero)
    {
        if (IsBehind(enemy.Body.Position, hero)) return true;
        foreach (var other in _others)
            if (other != enemy && IsBehind(enemy.Body.Position, other.Body.Position))
                return true;
        return false;
    }

    /// <summary>Whether a body at the other place stands before this one.</summary>
    private bool IsBehind(Vector3 place, Vector3 other)
    {
        var eye = Transform.Position.ToGround();
        var way = place.ToGround() - eye;
        var share = Vector2.Dot(other.ToGround() - eye, way) / way.LengthSquared();
        return share is > 0 and < 1 && Vector2.Distance(eye + way * share, other.ToGround()) < BodyWidth;
    }

    private void Place()
    {
        var distance = _distance * (World.Drawing.MainCamera?.ZoomShare() ?? 1);
        Transform.Position = (_middle.Position with { Y = _floor + Height }) - Angles.DirectionOf(_bearing) * distance;
        Transform.LookAt(_middle.Position);
    }

    /// <summary>Far enough for everybody whom it shows.</summary>
    private float DistanceNeeded()
    {
        var needed = MathF.Max(Distance, DistanceFor(_hero!));
        if (_victim.IsAlive()) needed = MathF.Max(needed, DistanceFor(_victim));
        foreach (var other in _others) needed = MathF.Max(needed, DistanceFor(other));
        return MathF.Min(needed, Distance * MostRoom);
    }

    private float DistanceFor(IUnit unit)
    {
        var way = ChestOf(unit) - _middle.Position;
        var aside = MathF.Abs(Vector3.Dot(way, Angles.DirectionOf(_bearing + 90)));
        var needed = MathF.Max(aside / Slope.X, (MathF.Abs(way.Y) + HalfBody) / Slope.Y);
        return needed - Vector3.Dot(way, Angles.DirectionOf(_bearing));
    }

    private Vector3 Middle()
    {
        var chest = ChestOf(_hero!);
        var middle = _victim.IsAlive()
            ? (chest + ChestOf(_victim)) / 2
            : (_hero!.Body.Position + _hero.Body.Forward.Flat() * Ahead) with { Y = _floor + CrowdHeight };
        var way = middle - chest;
        if (!World.Physics.Ray(chest, way, way.Length() + Clearance, Walls, out var hit)) return middle;
        return chest + way.NormalizedOrZero() * MathF.Max(0, hit.Distance - Clearance);
    }

    private static Vector3 ChestOf(IUnit unit) => unit.Animator.GetBone(Bone.Chest).Position;
}
