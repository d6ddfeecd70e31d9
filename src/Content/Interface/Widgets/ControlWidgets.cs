namespace Arena.Content.Interface.Widgets;

/// <summary>Widgets that the player presses or drags.</summary>
public static class ControlWidgets
{
    private const float ValueWidth = 96;

    /// <summary>A button with the film sign that shows a spinner while its advertisement loads.</summary>
    /// <param name="executesClick">
    /// Whether a click executes the widget's own command. Not where the window's mediator does that after it has
    /// prepared the advertisement.
    /// </param>
    public static (ButtonParts Parts, ProcessingButtonView View) AsProcessingButton(
        this SceneObject owner, Tone tone, string? phrase, float fontSize = 0, bool executesClick = false)
    {
        var parts = owner.AsButton(tone, "", SignIcons.Film, fontSize);
        if (phrase is not null) parts.Saying(phrase);
        var size = owner.Rectangle().Height * 0.6f;
        var busy = parts.Ink.Object.AddImage("processing", Place.Center(size, size), Marks.Spinner).Object;
        busy.Add<Rotor>(rotor => (rotor.Speed, rotor.IsUnscaled) = (-300, true));
        busy.SetActive(false);
        var view = new ProcessingButtonView
        {
            Button = executesClick ? parts.Button : null, ButtonContentRoot = parts.Content, ProcessingRoot = busy,
        };
        owner.Add(view);
        return (parts, view);
    }

    /// <summary>A slider with its value at the right end. Best 54 high.</summary>
    public static (Slider Slider, Label Value) AsSliderWithValue(this SceneObject owner, Color color)
    {
        var slider = owner.Put("slider", Place.Fill(6, 0, ValueWidth + 24, 0)).AsSlider();
        var value = owner.AddWord("value", Place.Right(0, ValueWidth, 48), "", Letters.Large, color, alignment: Align.Right);
        value.HasEqualDigits = true;
        return (slider, value);
    }

    public static SliderView AsSliderView(this SceneObject owner, Color color)
    {
        var (slider, value) = owner.AsSliderWithValue(color);
        var view = new SliderView { Slider = slider, ValueLabel = value };
        owner.Add(view);
        return view;
    }
}
