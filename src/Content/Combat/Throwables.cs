using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Skills.Motion;

namespace Arena.Content.Combat;

/// <summary>Bottles and grenades: in the hand, in the air, and what is left where they break.</summary>
internal static class Throwables
{
    /// <summary>Share of the height over the share of the flight.</summary>
    public static readonly Curve Arc = Curve.Smooth((0, 0), (0.2f, 0.66f), (0.5f, 1), (0.8f, 0.66f), (1, 0));

    private const string GlassBreak = "glassBreak", GrenadeBreak = "grenadeBreak", PopperBreak = "popperBreak";

    public static IEnumerable<PoolableElementContainer> Pools =>
    [
        Break(GlassBreak, GadgetEffects.Glass, Sfx.BreakBottle),
        Break(GrenadeBreak, ShotEffects.Explosion, Sfx.GrenadeExplosion),
        Break(PopperBreak, GadgetEffects.Popper, Sfx.PartyPop),
    ];

    /// <param name="radius">Of the warning on the floor.</param>
    public static Template Grenade(float radius) => new("grenade", root =>
    {
        AddBody(root, Weapons.Grenade, 0xFFB42E, spot =>
        {
            spot.Ball(0, 0, 0, 0.12f, 0.14f, 0x6C8A3A, 0x3E5426, glow: false);
            spot.Drum(0, 0.1f, 0, 0.045f, 0.08f, 0x8FA3B8, sides: 6);
        });
        root.Add(new GrenadeContainer { TriggerLayers = Floors(root), SpawnEffect = GrenadeBreak });
        root.Add(new LandingWarning { Radius = radius });
    });

    public static Template PartyPopper() => new("party popper", root =>
    {
        AddBody(root, null, 0xE83A8C, spot =>
        {
            spot.Box(0, -0.11f, 0, 0.22f, 0.22f, 0.22f, 0xE83A8C);
            spot.Box(0, -0.115f, 0, 0.06f, 0.26f, 0.23f, 0xFFD628);
            spot.Box(0, -0.115f, 0, 0.23f, 0.26f, 0.06f, 0xFFD628);
        });
        root.Add(new GrenadeContainer { TriggerLayers = Floors(root), SpawnEffect = PopperBreak });
    });

    /// <param name="poison">The field lasts as long as it says.</param>
    public static Template AcidBottle(PoisonSettings poison) => new("acid bottle", root =>
    {
        const float radius = 1.4f;
        AddBottle(root, Weapons.Bottle, 0x8FD63A, Field(GadgetEffects.AcidPuddle(poison.Duration), radius));
        root.Add(new LandingWarning { Radius = radius });
    });

    public static Template GasBottle(PoisonSettings poison) =>
        new("gas bottle", root => AddBottle(root, null, 0xF08AE0, Field(GadgetEffects.LaughingGas(poison.Duration), radius: 2.1f)));

    private static void AddBottle(SceneObject root, WeaponShape? held, int color, Template field)
    {
        AddBody(root, held, color, spot =>
        {
            spot.Drum(0, -0.12f, 0, 0.08f, 0.22f, color, sides: 8);
            spot.Drum(0, 0.1f, 0, 0.07f, 0.16f, color, sides: 8, top: 0.35f);
        });
        root.Add(new PoisonContainer { TriggerLayers = Floors(root), SpawnEffect = GlassBreak, Field = field });
    }

    /// <param name="root">Of the container.</param>
    /// <param name="held">Takes the place of the look while it is in the hand.</param>
    /// <param name="trail">Colour of the ribbon behind it.</param>
    /// <param name="look">Larger than life, to be seen in the air.</param>
    private static void AddBody(SceneObject root, WeaponShape? held, int trail, Action<Spot> look)
    {
        root.Layer = root.World.Layers[ArenaLayers.Projectile];
        var loose = root.Add(new PropRenderer(look));
        if (held is not null) root.Add(new WeaponLook { Held = held, Loose = loose });
        root.Add(new Ribbon { Look = new() { Width = 0.1f, Memory = 0.18f, Outer = EffectColor.FromHex(trail) } });
        root.Add(new Rigidbody { UsesGravity = false });
        root.Add(new SphereCollider { Radius = 0.12f, IsTrigger = true });
        root.Add(new ThrowController { Speed = 30 });
    }

    private static LayerMask Floors(SceneObject root) => root.World.Layers.Mask(ArenaLayers.Environment, ArenaLayers.Stage);

    /// <summary>The box is smaller than the puddle by a body's radius, so that only those are hurt who stand in it.</summary>
    private static Template Field(EffectRecipe look, float radius) => new(look.Name, root =>
    {
        var width = (radius - 0.38f) * 2;
        root.Add(new BoxCollider { Size = new(width, 1, width), Center = new(0, 0.4f, 0), IsTrigger = true });
        root.Add(new EffectPlayer { Recipe = look });
        root.Add(new SoundOnTheSpot(Sfx.PoisonHiss));
        root.Add<PoisonField>();
    });

    private static PoolableElementContainer Break(string key, EffectRecipe recipe, string sound) =>
        PoolableElementContainer.Of<ProgressivePoolObject>(key, new(key, root =>
        {
            root.Add(new ProgressivePoolObject { HideTime = recipe.Length });
            root.Add(new EffectPlayer { Recipe = recipe });
            root.Add(new SoundOnTheSpot(sound));
        }));
}
