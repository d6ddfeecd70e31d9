/*
 * Shows each arena with one figure at its start, and lets a knob set the fog.
 */
namespace Arena.Gallery.Live;

/// <summary>The arenas, with a hero at the start.</summary>
internal sealed class ArenaExhibition : Exhibition
{
    /// <summary>
    /// Set by Show, which must run before the fog knob is read or moved.
    /// </summary>
    private Stage _stage = null!;

    public override IReadOnlyList<string> Names { get; } = [.. ArenaList.InEveryLight.Select(place => place.Name)];

    public override IReadOnlyList<Knob> Knobs =>
    [
        new("fog", 0, 1, () => _stage.World.Drawing.Atmosphere.MaximumFog, SetFog),
    ];

    public override void Show(Stage stage, string name)
    {
        _stage = stage;
        var place = ArenaList.Named(name);
        stage.Enter(place);
        stage.Enliven(LynxCostume.Figure, place.Start, place.StartBearing);
        stage.Look(new(0, 2.4f, -13), new(0, 1, 0), 48);
    }

    /// <summary>
    /// Copies the atmosphere with only the fog changed, so the sun set by other knobs stays.
    /// </summary>
    private void SetFog(float most) => _stage.World.Drawing.Atmosphere = _stage.World.Drawing.Atmosphere with { MaximumFog = most };
}
