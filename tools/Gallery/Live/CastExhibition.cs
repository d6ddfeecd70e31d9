/*
 * Shows one figure of the cast at a time, with knobs for its face and detail.
 */
namespace Arena.Gallery.Live;

/// <summary>Everybody in the game, one at a time, standing there alive.</summary>
internal sealed class CastExhibition : Exhibition
{
    private static readonly string[] Faces = ["own", .. Enum.GetNames<Expression>()];

    private FigureRenderer? _shown;

    public override IReadOnlyList<string> Names { get; } = [.. Roster.All.Select(figure => figure.Name)];

    public override IReadOnlyList<Knob> Knobs =>
    [
        Knob.Choice("face", Faces, () => (int?)_shown?.FixedFace + 1 ?? 0, face => _shown!.FixedFace = face == 0
            ? null
            : (Expression)(face - 1)),
        DetailKnob.Of(() => _shown!),
    ];

    public override void Show(Stage stage, string name)
    {
        var figure = Roster.Find(name)!;
        var scale = figure.Proportions.Scale;
        // Read before the figure is replaced, so the chosen face and detail carry over to the next
        // one.
        var (face, detail) = (_shown?.FixedFace, _shown?.FixedDetail);
        _shown = stage.Enliven(figure, default, 200).Require<FigureRenderer>();
        (_shown.FixedFace, _shown.FixedDetail) = (face, detail);
        stage.Look(new(0, 1.35f * scale, -4.2f * scale), new(0, 0.98f * scale, 0));
    }
}
