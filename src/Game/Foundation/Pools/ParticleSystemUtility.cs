using Arena.Engine.Effects;

namespace Arena.Game.Foundation.Pools;

public static class ParticleSystemUtility
{
    /// <summary>Emits the particles from points all over the figure.</summary>
    public static void SetSkinnedMesh(this EffectPlayer particleSystem, FigureRenderer meshRenderer) =>
        particleSystem.Shape = new BodyShape(meshRenderer);
}
