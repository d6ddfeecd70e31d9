using Arena.Engine.Interface.Clips;

namespace Arena.Content.Interface.Windows;

/// <summary>A fat arrow that nudges its target.</summary>
public static class TutorialPopup
{
    private const float Beat = 0.7f;

    public static readonly Template Template = new("TutorialPopup", Build);

    private static readonly Sprite Pointer = new("tutorial arrow", new(144, 114), (painter, size) =>
    {
        Vector2[] corners = [new(0, 57), new(69, 0), new(66, 33), new(144, 27), new(138, 87), new(66, 81), new(69, 114)];
        painter.Stroke(Shapes.Outline(3, [.. corners.SelectMany(corner => new[] { corner.X, corner.Y })]), Inks.Paper, 27);
        var body = painter.Body(corners, Inks.Sun, 6.8f, 3, 5, hasShadow: false);
        painter.Within(body, () => painter.Fill(Shapes.Box(0, size.Y * 0.56f, size.X, size.Y), Inks.Orange));
    })
    { Margin = 24 };

    private static readonly InterfaceClip Nudge = new InterfaceClip(TutorialArrowView.ClipName, Beat) { Loops = true }
        .Move("picture/pointer", x: Curve.Smooth((0, 54), (Beat * 0.4f, 12), (Beat, 54)));

    private static void Build(SceneObject popup)
    {
        var holder = popup.Put(Place.Fill()).Put("arrowView", Place.Fill());
        var arrow = holder.Put("arrow", Place.Center(0, 0));
        var picture = arrow.Put("picture", Place.Center(0, 0));
        picture.AddImage("pointer", Place.Left(0, 144, 114), Pointer);
        var animation = arrow.Add(new ClipPlayer { Clip = Nudge, IsUnscaled = true, PlaysOnEnable = true });
        var view = holder.Add(new TutorialArrowView { Arrow = arrow.Transform, ArrowImage = picture.Transform, Animation = animation });
        popup.Add(new TutorialPopupView { ArrowView = view });
    }
}
