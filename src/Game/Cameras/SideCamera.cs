using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>
/// Shows a skill of the hero above it from the side, low over the floor, with him and his victim in the picture. It goes when the
/// skill does, however that ends.
/// </summary>
public sealed class SideCamera : VirtualCamera, ILateUpdate
{
    /// <summary>Two who strike each other are no farther apart. Beyond that the view makes room, for part of the way.</summary>
    private const float CloseFight = 1.6f, RoomForGap = 0.6f;

    /// <summary>Height of the view's middle when it shows a crowd: whoever is thrown into the air stays in the picture.</summary>
    private const float CrowdHeight = 1.8f;

    /// <summary>From so near an enemy can strike the hero. He is kept within this part of the picture.</summary>
    private const float Reach = 3, PartForAttackers = 0.88f;

    /// <summary>The view goes no farther away than so many times its own distance.</summary>
    private const float MostRoom = 1.8f;

    private const float DistanceLag = 0.12f;

    /// <summary>In corners and crowds it looks more over his shoulder, or more into his face.</summary>
    private static readonly float[] Aslant = [0, -20, 20, 40];

    private static readonly Vector3 Lag = new(0.1f, 0.16f, 0.1f);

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

    public float Distance { get; init; } = 4;

    /// <summary>Above the floor.</summary>
    public float Height { get; init; } = 0.8f;

    /// <summary>How far ahead of the hero the middle of the picture lies while he strikes at nobody in particular.</summary>
    public float Ahead { get; init; } = 1;

    public override Vector3? Subject => _middle.Position;
    public override Transform? Followed => _hero.IsAlive() ? _hero.Body.Transform : null;

    public void LateUpdate(float deltaTime)
    {
        if (_skill is not { Status: SkillStatus.Running }) Object.SetActive(false);
    }

    public void Construct(IActiveEnemyProvider? activeEnemies = null) => _activeEnemies = activeEnemies;

    protected override void Move(float unscaledDeltaTime)
    {
        _middle.Follow(Middle(), Lag, unscaledDeltaTime);
        _distance = float.Lerp(DistanceNeeded(), _distance, MathF.Exp(-unscaledDeltaTime / DistanceLag));
        Place();
    }

    protected override void OnEnabled()
    {
        _hero = Object.GetInParents<IUnit>()!;
        FindSkill(_hero);
        _floor = _victim.IsAlive() ? MathF.Min(_hero.Body.Position.Y, _victim.Body.Position.Y) : _hero.Body.Position.Y;
        _middle.Place(Middle());
        StandWhereFree();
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

    /// <summary>On the player's side of the fight if possible, so that what is on his left stays there.</summary>
    private void StandWhereFree()
    {
        var strike = Angles.BearingOf(_victim.IsAlive() ? _victim.Body.Position - _hero!.Body.Position : _hero!.Body.Forward);
        var fight = _victim.IsAlive() ? _victim.Body.Position - Angles.DirectionOf(strike) * CloseFight / 2 : _middle.Position;
        var eye = World.Drawing.MainCamera?.Transform.Position ?? Vector3.Zero;
        var near = Vector3.Dot(eye - _middle.Position, Angles.DirectionOf(strike + 90)) < 0 ? -1 : 1;
        foreach (var aslant in Aslant)
            foreach (var side in (ReadOnlySpan<int>)[near, -near])
            {
                _bearing = strike - (Side + aslant) * side;
                _distance = DistanceNeeded();
                Place();
                PlaceGuards(fight);
                if (!Guards.Any(static guard => guard.HasObstacles())) return;
            }
    }

    /// <summary>Along the way from the lens to the fighters, as they will stand; and halfway to them now, while he is still far.</summary>
    private void PlaceGuards(Vector3 fight)
    {
        var way = Angles.DirectionOf(_bearing) * Distance;
        ReadOnlySpan<Vector3> guarded =
            [fight - way * 0.9f, fight - way * 0.6f, fight - way * 0.3f, (Transform.Position + _middle.Position) / 2];
        for (var i = 0; i < Guards.Count; i++) Guards[i].SphereCenter.Position = guarded[i] with { Y = _floor };
    }

    private void Place()
    {
        var distance = _distance * (World.Drawing.MainCamera?.ZoomShare() ?? 1);
        Transform.Position = (_middle.Position with { Y = _floor + Height }) - Angles.DirectionOf(_bearing) * distance;
        Transform.LookAt(_middle.Position);
    }

    /// <summary>Far enough for both fighters, and for whoever strikes at the hero meanwhile: the player must see it coming.</summary>
    private float DistanceNeeded()
    {
        var gap = _victim.IsAlive() ? Vector3.Distance(ChestOf(_hero!), ChestOf(_victim)) - CloseFight : 0;
        var needed = Distance + MathF.Max(0, gap) * RoomForGap;
        var slope = MathF.Tan(FieldOfView / 2 * Angles.ToRadians) * (World.Drawing.MainCamera?.Aspect ?? 1) * PartForAttackers;
        for (var i = 0; i < (_activeEnemies?.ActiveEnemy.Count ?? 0); i++)
        {
            var enemy = _activeEnemies!.ActiveEnemy[i].Unit;
            if (!enemy.State.Attributes.Has(UnitAttributesUtility.UsingSkill)) continue;
            if (UnitUtils.DistanceBetweenCenters(enemy, _hero!) > Reach) continue;
            var way = enemy.Body.Position - _middle.Position;
            var aside = MathF.Abs(Vector3.Dot(way, Angles.DirectionOf(_bearing + 90)));
            needed = MathF.Max(needed, aside / slope - Vector3.Dot(way, Angles.DirectionOf(_bearing)));
        }

        return MathF.Min(needed, Distance * MostRoom);
    }

    private Vector3 Middle() => _victim.IsAlive()
        ? (ChestOf(_hero!) + ChestOf(_victim)) / 2
        : (_hero!.Body.Position + _hero.Body.Forward.Flat() * Ahead) with { Y = _floor + CrowdHeight };

    private static Vector3 ChestOf(IUnit unit) => unit.Animator.GetBone(Bone.Chest).Position;
}
