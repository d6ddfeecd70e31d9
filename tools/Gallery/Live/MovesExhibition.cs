/*
 * Shows one move at a time on one figure of the roster, and starts it again each time it has run
 * out. Show stands the figure on the stage and keeps stage, name and figure in fields; Step, Note
 * and the knobs read those fields, so Show has to come first. The figure knob goes through
 * Replace, which clears the stage and calls Show again with the same move.
 */
using Arena.Content.Moves;

namespace Arena.Gallery.Live;

/// <summary>All moves, over and over. Any of the cast can do them.</summary>
internal sealed class MovesExhibition : Exhibition
{
    /// <summary>Seconds between two rounds.</summary>
    private const float Pause = 0.3f;

    private static readonly string[] Cast = [.. Roster.All.Select(figure => figure.Name)];

    private Stage _stage = null!;
    private PosedFigure _shown = null!;
    private string _name = "";
    private int _figure;

    public override IReadOnlyList<string> Names => [.. MoveLibrary.Names];

    /// <summary>
    /// Time runs on past the clip's end during the pause, so the share stops at 1 there. The knobs
    /// reach the figure through lambdas and so follow a replaced one.
    /// </summary>
    public override IReadOnlyList<Knob> Knobs =>
    [
        new("time", 0, 1, () => Math.Min(_shown.Time / _shown.Clip.Length, 1), share => _shown.Time = share * _shown.Clip.Length)
        {
            Say = () => FormattableString.Invariant($"{Math.Min(_shown.Time, _shown.Clip.Length):0.00} s"),
        },
        Knob.Choice("figure", Cast, () => _figure, Replace),
        DetailKnob.Of(() => _shown.Renderer),
    ];

    public override string Note =>
        FormattableString.Invariant($"{MoveLibrary.FamilyOf(_name)}, {_shown.Clip.Length:0.00} s")
        + string.Concat(_shown.Clip.Events.Select(called => FormattableString.Invariant($", {called.Argument} at {called.Time:0.00}")));

    /// <summary>A family begins with its first move.</summary>
    public override int Find(string word) =>
        Math.Max(base.Find(word), Names.ToList().FindIndex(name => MoveLibrary.FamilyOf(name) == word));

    public override void Show(Stage stage, string name)
    {
        (_stage, _name) = (stage, name);
        _shown = stage.Stand(Roster.All[_figure], 0, 0, 130, name);
        stage.Look(new(0, 1.4f, -5), new(0, 0.95f, 0));
    }

    public override void Step(Stage stage)
    {
        // A clip of 1.2 s is held at its end until 1.5 s, then Play sets the time back to 0.
        if (_shown.Time > _shown.Clip.Length + Pause) _shown.Play(_name);
    }

    private void Replace(int figure)
    {
        // Choosing the same figure again must not restart the move.
        if (figure == _figure) return;
        _figure = figure;
        _stage.Clear();
        Show(_stage, _name);
    }
}
