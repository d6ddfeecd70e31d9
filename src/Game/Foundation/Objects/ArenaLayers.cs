namespace Arena.Game.Foundation.Objects;

/// <summary>The layers that scenes, templates and skills sort their objects into, and who bumps into whom.</summary>
public static class ArenaLayers
{
    public const string Default = "Default";
    public const string WeaponBody = "WeaponBody";
    public const string SkillUsing = "SkillUsing";
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string Stage = "stage";
    public const string Environment = "Environment";

    /// <summary>Gates and the edge of the fighting ground. Enemies who are still on their way in pass.</summary>
    public const string AreaCollider = "AreaCollider";

    public const string Projectile = "Projectile";
    public const string IgnoreRaycast = "Ignore Raycast";
    public const string OutOfStage = "OutOfStage";
    public const string TransparentUnit = "TransparentUnit";
    public const string DestroyableObject = "DestroyableObject";

    public static LayerTable CreateTable() => new(
        Default, WeaponBody, SkillUsing, Player, Enemy, Stage, Environment, AreaCollider,
        Projectile, IgnoreRaycast, OutOfStage, TransparentUnit, DestroyableObject);

    public static void SetUp(CollisionMatrix matrix, LayerTable layers)
    {
        var units = layers.Mask(Player, Enemy, SkillUsing, TransparentUnit, OutOfStage);
        var ground = layers.Mask(Stage, Environment);
        matrix.Set(layers[SkillUsing], units, collides: false);
        matrix.Set(layers[TransparentUnit], ~ground, collides: false);
        matrix.Set(layers[OutOfStage], layers[AreaCollider], collides: false);

        // A held weapon, and what is swung round a hero before the throw, must not push anybody.
        matrix.Set(layers[WeaponBody], units, collides: false);
        matrix.Set(layers[IgnoreRaycast], units, collides: false);
        matrix.Set(layers[Projectile], layers[Projectile], collides: false);
    }
}
