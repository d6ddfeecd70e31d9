using Arena.Game.Foundation.Objects;

namespace Arena.Game.Units;

internal enum HoldKind
{
    NoGravity,
    NoRootMotion,
    PassThroughUnits,
    NoInput,
}

/// <summary>
/// Counts what skills and reactions hold on one unit through their scopes: each effect lasts until its last holder lets go.
/// Gravity and layer may also be set for good; such a setting shows as soon as no hold covers it.
/// </summary>
public sealed class UnitHolds(IUnit unit)
{
    private readonly int[] _counts = new int[Enum.GetValues<HoldKind>().Length];
    private Layer _ownLayer;

    public bool SuspendsGravity => Has(HoldKind.NoGravity);

    /// <summary>Nothing is held.</summary>
    public bool IsEmpty => !_counts.AsSpan().ContainsAnyExcept(0);

    private SceneObject Object => unit.Body.Transform.Object;

    internal void Add(HoldKind kind)
    {
        if (_counts[(int)kind]++ > 0) return;
        if (kind == HoldKind.PassThroughUnits) _ownLayer = Object.Layer;
        Apply(kind);
    }

    internal void Remove(HoldKind kind)
    {
        if (--_counts[(int)kind] == 0 && unit.IsAlive()) Apply(kind);
    }

    internal void SetLayer(Layer layer)
    {
        _ownLayer = layer;
        Apply(HoldKind.PassThroughUnits);
    }

    private bool Has(HoldKind kind) => _counts[(int)kind] > 0;

    private void Apply(HoldKind kind)
    {
        switch (kind)
        {
            case HoldKind.NoRootMotion:
                unit.Movement.DisableRootMotion = Has(kind);
                break;
            case HoldKind.NoInput:
                unit.State.DisableInput = Has(kind);
                break;
            case HoldKind.PassThroughUnits:
                // The dead are transparent, which no hold overrides.
                var layers = unit.World.Layers;
                Object.Layer = Has(kind) && _ownLayer != layers[ArenaLayers.TransparentUnit] ? layers[ArenaLayers.SkillUsing] : _ownLayer;
                break;
        }
    }
}
