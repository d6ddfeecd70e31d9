using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Pointer;

namespace Arena.Content.Interface.Windows;

/// <summary>Ink runs over everything from the left, and off again to the right.</summary>
public static class FadePopup
{
    private const float Duration = 0.35f;

    public static readonly Template Template = new("FadePopup", Build);

    private static readonly InterfaceClip Close = new InterfaceClip("close", Duration)
        .Activity("closing", Curve.Constant(1)).Activity("opening", Curve.Constant(0))
        .Activity("cover", Curve.Linear((Duration - 0.001f, 0), (Duration, 1)))
        .Fill("closing", Curve.Smooth((0, 0), (Duration, 1)));

    private static readonly InterfaceClip Open = new InterfaceClip("open", Duration)
        .Activity("closing", Curve.Constant(0)).Activity("opening", Curve.Constant(1)).Activity("cover", Curve.Constant(0))
        .Fill("opening", Curve.Smooth((0, 1), (Duration, 0)));

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).Add<PointerBlocker>();
        popup.Put("cover", Place.Fill()).Add<WorldCover>();
        AddInk(popup, "closing", FillKind.FromLeft);
        AddInk(popup, "opening", FillKind.FromRight);
        var animator = popup.Add<StateAnimator>(state => state.IsUnscaled = true).Add(new("Show", Close, Open));
        popup.Add(new FadePopupView { Animator = animator, ShowClip = Close });
    }

    private static void AddInk(SceneObject popup, string name, FillKind from)
    {
        var ink = popup.AddImage(name, Place.Fill(), Sprite.Plain, Inks.Night);
        (ink.Fill, ink.FillSlant, ink.FillAmount) = (from, 0.3f, 0);
    }
}
