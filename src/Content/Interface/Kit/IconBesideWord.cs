/*
 * Centres icon and word as one group, on enabling and in late updates, but works only when the
 * word's layout or the object's width has changed.
 */
using Arena.Engine.Interface.Text;

namespace Arena.Content.Interface.Kit;

/// <summary>Keeps an icon before a word and both together in the middle, whatever the language.</summary>
public sealed class IconBesideWord : Component, ILateUpdate
{
    private TextLayout? _settled;
    private float _width;

    public Image Icon { get; set; } = null!;
    public Label Word { get; set; } = null!;

    public float Gap { get; set; } = 12;

    public void LateUpdate(float deltaTime) => Settle();

    protected override void OnEnabled() => Settle();

    private void Settle()
    {
        var width = Object.Rectangle().Width;
        if (Word.Layout == _settled && width == _width) return;
        _width = width;
        var (icon, word) = (Icon.Rectangle, Word.Rectangle);
        var margin = Object.Rectangle().Height * 0.2f;
        var room = width - 2 * margin - icon.Width - Gap;
        word.AnchorMin = word.AnchorMax = icon.AnchorMin = icon.AnchorMax = Align.Center;
        word.SizeDelta = new(room, Object.Rectangle().Height);
        // A word longer than the room counts only as wide as the room. With icon 60, gap 12 and
        // word 100, the centres land at -56 and 36, and the pair spans -86 to 86.
        var length = Math.Min(room, Word.Layout.Size.X);
        word.AnchoredPosition = new((icon.Width + Gap) / 2, 0);
        icon.AnchoredPosition = new Vector2(-(length + Gap) / 2, 0);
        _settled = Word.Layout;
    }
}
