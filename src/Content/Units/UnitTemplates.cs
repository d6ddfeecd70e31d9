using Arena.Engine.Behaviours;
using Arena.Game.Combat;
using Arena.Game.Combat.Targets;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Skills.Motion;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Health;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Stats;

namespace Arena.Content.Units;

/// <summary>What heroes and enemies are built from. Their skins come later, and may change.</summary>
public static class UnitTemplates
{
    internal const float Radius = 0.38f;
    private const float Height = 1.8f;

    public static UnitTemplatesSettings Create() => new()
    {
        PlayerTemplate = new("Player", BuildHero),
        EnemyTemplate = new("Enemy", BuildEnemy),
    };

    public static void BuildHero(SceneObject unit)
    {
        AddCommonParts(unit, ArenaLayers.Player);
        unit.Tag = ArenaLayers.Player;
        unit.Add<PlayerCombatManager>();
        unit.Add<PlayerController>();
        unit.Add<PlayerInput>();
        unit.Add<RevivalSound>();
        unit.Add<WebThrowDrawer>();
        unit.Add<ThrowController>();
        AddMagicJump(unit);
        AddAim(unit);
    }

    public static void BuildEnemy(SceneObject unit)
    {
        AddCommonParts(unit, ArenaLayers.Enemy);
        unit.Require<LootDropper>().AddLoot(Loot.Pocket);
        unit.Add<EnemyCombatManager>();
        unit.Add(new WeaponDropper { Force = new(2.5f, 9, 1) });
        unit.Add<EnemyInput>();
        unit.Add<BehaviourTree>();
        unit.Add<EnemyBehaviourProvider>();
        unit.Add<EnemyController>();
        unit.Add<Emergence>();
        unit.Add<ShadowPresence>();
    }

    private static void AddMagicJump(SceneObject unit)
    {
        var aim = new SceneObject(unit, "jump aim");
        aim.SetActive(false);
        var marker = new FloorMarker { Radius = 1 };
        aim.Add(marker);
        unit.Add(new MagicJumpController { AimMarker = marker, Speed = 40 });
    }

    /// <summary>Marks whom the next blow would go to.</summary>
    private static void AddAim(SceneObject unit)
    {
        var search = Searches.Somebody(distance: 5);
        unit.Add(new SelectTargetComponent
        {
            Config = new() { Conditions = [new() { UnitCondition = UnitRules.IsInTheFight(), SearchConfigs = [search] }] },
        });
        unit.Add(new SearchVolumeGizmo { SearchConfig = search });
    }

    private static void AddCommonParts(SceneObject unit, string layer)
    {
        unit.Layer = unit.World.Layers[layer];
        unit.Add<Unit>();
        unit.Add(new CharacterController { Radius = Radius, Height = Height });
        unit.Add<UnitBody>();
        unit.Add<ThirdPersonMovement>();
        unit.Add<WeaponsManager>();
        unit.Add<UnitProjectileManager>();
        unit.Add<UnitStatsManager>();
        unit.Add<HealthSystem>();
        unit.Add<LootDropper>();
        unit.Add<DamageViewUtility>();
        new SceneObject(unit, "long attack").Add<LongAttackController>();
        AddShadow(unit);
    }

    /// <summary>It follows a point of the template's own, since the skin with its bones may change.</summary>
    private static void AddShadow(SceneObject unit)
    {
        var middle = new SceneObject(unit, "middle");
        middle.Transform.LocalPosition = new(0, 1, 0);
        var shadow = new SceneObject(unit, "shadow");
        shadow.Add(new RoundShadow { Radius = 0.24f });
        shadow.Add(new SimpleBlobShadow
        {
            FollowBone = middle.Transform,
            GroundLayerMask = unit.World.Layers.Mask(ArenaLayers.Environment, ArenaLayers.Stage),
            RayDist = 8,
        });
    }
}
