using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Kit;

/// <summary>The frame of a modal popup.</summary>
public static class Popups
{
    /// <summary>
    /// Makes a popup of a template's root: a veil over the whole window, and a panel that springs up and fades away by itself.
    /// Returns the panel.
    /// </summary>
    /// <param name="ground">A window, a pane or a plate of <see cref="PanelSprites"/>.</param>
    /// <param name="title">A phrase that straddles the upper edge, at its left end.</param>
    public static SceneObject AsPopup(this SceneObject root, float width, float height, Sprite ground, string? title = null)
    {
        root.Put(Place.Fill()).AddVeil();
        var panel = root.Put("panel", Place.Center(width, height, 0, -9)).Showing(ground);
        panel.Add<PopupMotion>();
        if (title is not null) panel.AddTitle(Place.UpperLeft(45, -63, Math.Min(width - 180, 1000), 126), title, alignment: Align.Left);
        return panel;
    }

    /// <summary>The same in one of the frames that popups share, with its red cross.</summary>
    /// <param name="background">Coloured behind what is on offer, black behind everything else.</param>
    public static (SceneObject Panel, Button Close) AsPopup(
        this SceneObject root, ViewSizeType size, Sprite ground, string? title = null, BackgroundType background = BackgroundType.Black)
    {
        var frame = InterfaceStyle.FrameOf(size);
        var panel = root.AsPopup(frame.ViewWidth, frame.ViewHeight, ground, title);
        var veil = root.FindChild("veil")!;
        if (background == BackgroundType.Colored) veil.Require<Image>().Sprite = PanelSprites.FestiveVeil;
        var close = panel.AddCloseButton();
        root.Add(new ViewTemplate
        {
            ViewSize = size, Frame = panel.Rectangle(), ShowCloseButton = true, CloseButton = close.Object,
            BackgroundType = background, BackgroundSettings = new() { Backgrounds = [new(background, veil)] },
        });
        return (panel, close);
    }

    /// <summary>The red cross on a panel's upper right corner.</summary>
    public static Button AddCloseButton(this SceneObject panel) =>
        panel.Put("closeButton", Place.UpperRight(-18, -30, 84, 78)).AsButton(Tone.Red, icon: SignIcons.Close).Sounding(Sfx.UiClose).Button;
}
