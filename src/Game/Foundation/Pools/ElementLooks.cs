/*
 * Remembers an element's scale and its players' emission shapes when constructed, so that Restore
 * can undo one use before the next.
 */
using Arena.Engine.Effects;

namespace Arena.Game.Foundation.Pools;

/// <summary>What users change about an element, as it was before.</summary>
internal sealed class ElementLooks
{
    private readonly Transform _transform;
    private readonly Vector3 _scale;
    private readonly (EffectPlayer Player, IEmissionShape? Shape)[] _shapes;

    public ElementLooks(SceneObject element)
    {
        _transform = element.Transform;
        _scale = _transform.LocalScale;
        var players = new List<EffectPlayer>();
        element.GetAll(players, includeInactive: true);
        // Keeps references to the shapes: Restore undoes a replaced shape, not changes made inside
        // one.
        _shapes = [.. players.Select(player => (player, player.Shape))];
    }

    public void Restore()
    {
        _transform.LocalScale = _scale;
        foreach (var (player, shape) in _shapes) player.Shape = shape;
    }
}
