/*
 * Builds the layer in which resource icons fly in two stages, drawing them from a pool. Build
 * nests the pool in the animation controller and the controller in MoveResourcePopupView, with the
 * icons object as parent of the particles.
 */
using Arena.Game.Foundation.Pools;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>Coins on their way to the counter, above all windows. They never take the pointer.</summary>
public static class FlyingResources
{
    /// <summary>
    /// Serves both as the number of particles the pool makes at the start and as the top of the
    /// count curve, so the two stay in step.
    /// </summary>
    private const int MostIcons = 16;

    public static readonly Template Template = new("MoveResourcePopup", Build);

    private static readonly Template Particle = new("ResourceParticle", particle =>
        particle.Add(new ResourceParticle { Icon = particle.Put(Place.Center(72, 72)).Add<Image>(), AutoHide = false }));

    private static void Build(SceneObject popup)
    {
        var icons = popup.Put(Place.Fill()).Put("icons", Place.Fill());
        var animator = icons.Add(new ResourceParticleAnimationController
        {
            ParticlePool = icons.Add(new ProgressivePool
            {
                Template = Particle, Parent = icons, InitOnStart = true, CountInstancedObjectsOnStart = MostIcons,
            }),
            Stage1Duration = new(0.25f, 0.5f),
            Stage1Curves = [Curve.Linear((0, 0), (0.25f, 0.62f), (0.55f, 0.92f), (1, 1))],
            Stage2Duration = new(0.4f, 0.75f),
            Stage2Curves = [new(new CurveKey(0, 0), new CurveKey(1, 1, SlopeIn: 2.2f))],
            Stage2Scale = new(1, 0.8f),
        });
        // The count curve rises one for one up to 6 and then flattens: 153 gives 8, 300 gives 10
        // and 3000 gives 16.
        popup.Add(new MoveResourcePopupView
        {
            ParticlesAnimator = animator,
            SplashEffectRadius = new(40, 95),
            ParticlesCountCurve = Curve.Linear((1, 1), (6, 6), (300, 10), (3000, MostIcons)),
        });
    }
}
