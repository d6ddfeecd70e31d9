using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Skills.Loot;

namespace Arena.Content.Combat;

/// <summary>
/// Coins that jump out of enemies killed by a knock-down. They are for show: a level pays its reward and nothing besides, so that the
/// player gets exactly what the screens after it say.
/// </summary>
public static class Loot
{
    private const string Coin = "coin";
    private const float CoinSize = 0.09f;
    private const int CoinsPerEnemy = 3;

    /// <summary>What every enemy has in his pockets.</summary>
    public static IResource Pocket => new Cash(CoinsPerEnemy);

    public static IReadOnlyList<PoolableElementContainer> Pieces => [PoolableElementContainer.Of<WorldLoot>(Coin, new(Coin, BuildCoin))];

    public static SpawnLootSettings Create() => new()
    {
        AssetName = "loot",
        Config = new() { Settings = [new(GameResourcesList.softCoins, Coin)] },
        ThrowForce = new(3.5f, 5),
        TopDropAngle = new(0.6f, 0.75f),
        CycleDuration = new(0.7f, 0.15f, 0.45f),
    };

    /// <summary>On a layer that units don't collide with.</summary>
    private static void BuildCoin(SceneObject coin)
    {
        coin.Layer = coin.World.Layers[ArenaLayers.IgnoreRaycast];
        coin.Add(new SphereCollider { Radius = CoinSize });
        coin.Add<Rigidbody>();
        coin.Add(new WorldLoot { TargetVerticalOffset = 0.5f });
        coin.Add(new EffectPlayer { Recipe = LootEffects.Coin });
        coin.Add<CoinArrival>();
    }

    /// <summary>A glint and a ring for each coin that reaches its new owner.</summary>
    private sealed class CoinArrival : Component
    {
        private IEffectsPoolsManger _effects = null!;
        private ISoundsManager _sounds = null!;

        public void Construct(IEffectsPoolsManger effects, ISoundsManager sounds) => (_effects, _sounds) = (effects, sounds);

        protected override void OnCreated() => Object.Require<WorldLoot>().CollectEvent = () =>
        {
            _effects.RetrieveElement<EffectPoolableElement>(LootEffects.CashTaken.Name,
                effect => effect.Transform.Position = Transform.Position);
            _sounds.Play(Sfx.PowerCoin, Transform.Position);
        };
    }
}
