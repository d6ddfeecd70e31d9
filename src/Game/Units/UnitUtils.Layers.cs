/*
 * Ties the roles that layers play in the game to the names in ArenaLayers. Code that works with
 * names, such as SetLayer in the other half of UnitUtils, takes the constants; code that holds a
 * world's LayerTable takes the properties, which look the same constants up in it.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Units;

/// <summary>The layers by their role. Each world has its own table, so an index reads <c>world.Layers.PlayerLayer</c>.</summary>
public static partial class UnitUtils
{
    public const string DefaultLayerName = ArenaLayers.Default;
    /// <summary>
    /// Role and layer name differ here, as they do for skills and areas, so a search for one does
    /// not find the other.
    /// </summary>
    public const string WeaponLayerName = ArenaLayers.WeaponBody;
    public const string SkillLayerName = ArenaLayers.SkillUsing;
    public const string PlayerLayerName = ArenaLayers.Player;
    public const string EnemyLayerName = ArenaLayers.Enemy;
    public const string StageLayerName = ArenaLayers.Stage;
    public const string EnvironmentLayerName = ArenaLayers.Environment;
    public const string AreaLayerName = ArenaLayers.AreaCollider;
    public const string ProjectileLayerName = ArenaLayers.Projectile;
    public const string IgnoreRaycastLayerName = ArenaLayers.IgnoreRaycast;
    public const string OutOfStageLayerName = ArenaLayers.OutOfStage;
    public const string TransparentUnitLayerName = ArenaLayers.TransparentUnit;

    /// <summary>
    /// Each read goes to the table's indexer and nothing is cached, so the result belongs to the
    /// world whose table was asked.
    /// </summary>
    extension(LayerTable layers)
    {
        public Layer DefaultLayer => layers[DefaultLayerName];
        public Layer WeaponLayer => layers[WeaponLayerName];
        public Layer SkillLayer => layers[SkillLayerName];
        public Layer PlayerLayer => layers[PlayerLayerName];
        public Layer EnemyLayer => layers[EnemyLayerName];
        public Layer StageLayer => layers[StageLayerName];
        public Layer EnvironmentLayer => layers[EnvironmentLayerName];
        public Layer AreaLayer => layers[AreaLayerName];
        public Layer ProjectileLayer => layers[ProjectileLayerName];
        public Layer IgnoreRaycastLayer => layers[IgnoreRaycastLayerName];
        public Layer OutOfStageLayer => layers[OutOfStageLayerName];
        public Layer TransparentUnitLayer => layers[TransparentUnitLayerName];
    }
}
