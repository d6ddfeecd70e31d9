/*
 * Looks the label up on first use and keeps it; while the object has none, each call searches
 * again and the text or font is dropped.
 */
using Arena.Engine.Interface.Text;

namespace Arena.Game.Foundation.Localization;

/// <summary>Writes a phrase into the label of its object.</summary>
public sealed class LocalizedTextMeshController : AbstractLocalizedTextController
{
    private Label? _label;

    private Label? Label => _label ??= Object.Get<Label>();

    protected override void SetText(string text)
    {
        if (Label is not null) Label.Text = text;
    }

    protected override void SetFont(FontAsset font)
    {
        if (Label is not null) Label.Font = font;
    }
}
