/*
 * Builds a panel of labelled sliders and keeps them and their knobs in step. The constructor makes
 * one row for each knob; Step then has to be called every frame to carry values one way or the
 * other.
 */
using Arena.Content.Interface.Kit;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Pointer;
using Arena.Engine.Maths;

namespace Arena.Gallery.Live;

/// <summary>A slider for each knob, one below the other.</summary>
internal sealed class KnobPanel
{
    private const float Width = 360;
    private const float Margin = 27;
    private const float RowHeight = 78;

    private readonly SceneObject _panel;
    private readonly List<Row> _rows = [];

    public KnobPanel(SceneObject canvas, IReadOnlyList<Knob> knobs)
    {
        // The height follows the number of knobs: six give 6 * 78 + 27 = 495.
        _panel = canvas.Put("knobs", Place.UpperRight(24, 24, Width, knobs.Count * RowHeight + Margin));
        _panel.Showing(PanelSprites.Plate(Inks.Night)).Add<PointerBlocker>();
        // The count is read before the row is added, so it is the index of the new row: the third
        // starts at 13.5 + 2 * 78 = 169.5.
        foreach (var knob in knobs) _rows.Add(Add(knob, Margin / 2 + _rows.Count * RowHeight));
    }

    /// <summary>A slider that is held leads; all others follow their knobs.</summary>
    public void Step()
    {
        var held = _panel.World.Interface.Pointer.Pressed;
        foreach (var (knob, slider, text) in _rows)
        {
            // Only the pressed slider writes to its knob. Were the others to write too, they would
            // overwrite values that change by themselves.
            if (held == slider.Object) knob.Set(slider.Value);
            else slider.Value = knob.Get();
            text.Text = knob.Text;
        }
    }

    private Row Add(Knob knob, float top)
    {
        const float inside = Width - 2 * Margin;
        _panel.AddText(knob.Name, Place.UpperLeft(Margin, top, inside, 30), knob.Name, Letters.Normal, Inks.OnViolet, Align.Left);
        var text = _panel.AddText($"{knob.Name} now", Place.UpperLeft(Margin, top, inside, 30), "",
            Letters.Normal, Color.White, Align.Right);
        var slider = _panel.Put($"{knob.Name} slider", Place.UpperLeft(Margin, top + 33, inside, 36)).AsSlider();
        (slider.Minimum, slider.Maximum) = (knob.Minimum, knob.Maximum);
        return new(knob, slider, text);
    }

    private sealed record Row(Knob Knob, Slider Slider, Label Text);
}
