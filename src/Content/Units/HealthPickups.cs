using Arena.Game.Units.Health;

namespace Arena.Content.Units;

/// <summary>What heals whoever comes near. Best found in things that break.</summary>
public static class HealthPickups
{
    private static readonly Paint Green = 0x2FA862;
    private static readonly Paint Cream = 0xFFF3DC;

    public static Template FirstAid { get; } = new("first aid", root =>
    {
        // It jumps out of a crate and must not push anybody.
        root.Layer = root.World.Layers[ArenaLayers.WeaponBody];
        root.Add(new PropRenderer(BuildCase));
        root.Add(new Rigidbody { Mass = 2 });
        root.Add(new BoxCollider { Size = new(0.5f, 0.3f, 0.36f), Center = new(0, 0.15f, 0) });
        root.Add(new HealthPickup { RestoreHP = 20, PickupSFX = Sfx.PowerHealing, PickupEffect = Taken });
    });

    private static Template Taken { get; } = new("first aid taken", root =>
    {
        var middle = new SceneObject(root, "middle");
        middle.Transform.LocalPosition = new(0, 0.5f, 0);
        middle.Add(new EffectPlayer { Recipe = BodyEffects.Healing }).Ended += root.Destroy;
    });

    private static void BuildCase(Spot spot)
    {
        spot.Box(0, 0, 0, 0.5f, 0.3f, 0.36f, Green);
        spot.Box(0, 0.3f, 0, 0.2f, 0.05f, 0.06f, Cream.Darker(0.3f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            spot.Box(0, 0.05f, 0.18f * side, 0.07f, 0.2f, 0.02f, Cream, ink: false);
            spot.Box(0, 0.115f, 0.18f * side, 0.2f, 0.07f, 0.02f, Cream, ink: false);
        }
    }
}
