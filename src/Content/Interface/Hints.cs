using Arena.Game.Foundation.Sounds;
using Arena.Game.UI.Hints;

namespace Arena.Content.Interface;

/// <summary>A slip of paper on the lower edge of the window, below the button that has something to say.</summary>
public static class Hints
{
    private static readonly Sprite Slip = new("hint slip", new(660, 45), (painter, size) =>
        painter.Body(Outline.Slab(Vector2.Zero, size), Inks.Paper, 4.5f, 6, 7))
    { Margin = 16 };

    private static readonly Template Hint = new("hint", hint =>
    {
        hint.Put(Place.Center(0, 0)).Add<CanvasGroup>(group => group.BlocksPointer = false);

        // The service builds hints without a container.
        hint.Add(new SoundOnEnable(Sfx.UiError)).Construct(hint.World.Objects.Find<ISoundsManager>());
        var slip = hint.AddImage("slip", Place.Center(660, 45), Slip);
        slip.Object.Add<LowerEdgeDock>();
        slip.Object.AddImage("icon", Place.Left(21, 36, 36), SignIcons.Information);
        slip.Object.AddText("text", Place.Fill(66, 0, 24, 0), "", 27, Inks.Ink);
    });

    public static readonly Template Service = new("Hints", hints => hints.Put(Place.Fill()).Add(new UIHintService
    {
        HintTemplate = Hint,
        MoveCurve = Curve.Smooth((0, 0), (0.06f, 1), (1, 1)),
        OpacityCurve = Curve.Linear((0, 0), (0.03f, 1), (0.8f, 1), (1, 0)),
    }));
}
