/*
 * Records the scale of an effect and the emission shape of each of its players on construction,
 * and writes them back on Restore. It must therefore be built before a user changes anything.
 */
using System.Numerics;
using Arena.Engine.Effects;
using Arena.Engine.Scenes;

namespace Arena.Game.Foundation.Pools;

/// <summary>What users change about an effect, as it was before.</summary>
internal sealed class EffectLooks
{
    private readonly Transform _transform;
    private readonly Vector3 _scale;
    private readonly (EffectPlayer Player, IEmissionShape? Shape)[] _shapes;

    public EffectLooks(SceneObject effect)
    {
        _transform = effect.Transform;
        _scale = _transform.LocalScale;
        var players = new List<EffectPlayer>();
        // Players that are switched off count too, since a user may alter them later.
        effect.GetAll(players, includeInactive: true);
        _shapes = [.. players.Select(player => (player, player.Shape))];
    }

    public void Restore()
    {
        _transform.LocalScale = _scale;
        foreach (var (player, shape) in _shapes) player.Shape = shape;
    }
}
