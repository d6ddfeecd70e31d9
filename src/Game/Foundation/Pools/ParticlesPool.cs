using Arena.Engine.Effects;

namespace Arena.Game.Foundation.Pools;

/// <summary>Effects that play from their start when they are taken.</summary>
public sealed class ParticlesPool : Pool<EffectPlayer>
{
    public override EffectPlayer Spawn()
    {
        var effect = base.Spawn();
        effect.Play();
        return effect;
    }

    public override void Despawn(EffectPlayer? effect)
    {
        if (Engine.Scenes.Life.IsAlive(effect)) effect.Clear();
        base.Despawn(effect);
    }
}
