using Arena.Engine.Interface.Text;
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Foundation.Localization;

/// <summary>Writes a phrase into the text mesh of its object.</summary>
public sealed class LocalizedMeshController : AbstractLocalizedTextController
{
    private TextMesh? _mesh;

    private Label? Label => (_mesh = this.InitComponent(_mesh))?.Label;

    protected override void SetText(string text) => Label?.Text = text;

    protected override void SetFont(FontAsset font) => Label?.Font = font;
}
